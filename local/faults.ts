import { Answer, refuse } from './answers';
import { kept, type World } from './world';

interface Fault {
  path: string;
  status?: number;
  delay: number;
  /** How many more requests it meets. */
  left: number;
}

export const faults = kept(() => ({ list: [] as Fault[], maintenance: false, outage: false }));

const HELP = `What the server can do wrong:
  fail PATH STATUS [TIMES]   answer every path that begins like this with a status (0 cuts the line)
  delay PATH MS [TIMES]      answer later
  expire                     end everybody's session
  maintenance on|off         503 everywhere, and the app is told to wait
  outage on|off              502 everywhere, and the app is sent to the backup page
  heal                       forget all of these`;

/** Makes the server fail on purpose. The same commands come from the console, from `POST /local` and from journeys. */
export const command = (world: World, line: string, expire: () => void): string => {
  const [verb = '', path = '', value = '', times = ''] = line.trim().split(/\s+/);
  const state = faults(world);
  const left = Number(times) || Infinity;
  if (verb === 'fail' && path && /^\d+$/.test(value)) state.list.push({ path, status: Number(value), delay: 0, left });
  else if (verb === 'delay' && path && /^\d+$/.test(value)) state.list.push({ path, delay: Number(value), left });
  else if (verb === 'expire') expire();
  else if (verb === 'maintenance' || verb === 'outage') state[verb] = path !== 'off';
  else if (verb === 'heal') Object.assign(state, { list: [], maintenance: false, outage: false });
  else return HELP;
  return `ok: ${line.trim()}`;
};

const BACKENDS = ['/identity/', '/content/', '/commerce/', '/forum/'];

/** Waits or throws as the commands say; gives back normally when nothing is wrong. */
export const meetFaults = async (world: World, path: string) => {
  const state = faults(world);
  const met = state.list.filter((fault) => path.startsWith(fault.path) && fault.left > 0);
  for (const fault of met) fault.left -= 1;
  const delay = Math.max(0, ...met.map((fault) => fault.delay));
  if (delay) await new Promise((resolve) => setTimeout(resolve, delay));
  const status = met.find((fault) => fault.status !== undefined)?.status;
  if (status !== undefined) throw refuse(status, 'This answer was asked for at the console.');
  if (!BACKENDS.some((backend) => path.startsWith(backend))) return;
  if (state.maintenance) throw new Answer(path.endsWith('/heartbeat/check') ? 400 : 503, { status: false });
  if (state.outage) throw new Answer(502, '<html><body>Bad gateway</body></html>', { 'Content-Type': 'text/html' });
};
