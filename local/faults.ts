/*
 * Lets somebody order failures by text command and makes requests suffer them. `command` parses a
 * line and changes the state behind `faults(world)`; `meetFaults` reads the same state for a
 * request's path, then waits, throws an answer or returns. Listed faults are used up as requests
 * meet them, while maintenance and outage last until switched off or healed.
 */
import type { UPDATE_APP_TYPE } from '@/foundation/constants/UPDATE_APP_TYPE';

import { Answer, refuse } from './answers';
import { sessions } from './members';
import { kept, type World } from './world';

interface Fault {
  /**
   * A prefix, not a whole path: '/content/' meets everything below it.
   */
  path: string;
  /**
   * Missing for a pure delay. Since 0 is a valid value, test it against undefined and not for
   * truth.
   */
  status?: number;
  delay: number;
  /** How many more requests it meets. */
  left: number;
}

interface Faults {
  list: Fault[];
  maintenance: boolean;
  outage: boolean;
  /** The newest version in the app store, when it isn't this one. */
  update?: { version: string; type: UPDATE_APP_TYPE };
}

/**
 * `update` is spelled out as undefined because `heal` copies this object over the old state; a
 * missing key would leave the old offer in place.
 */
const healthy = (): Faults => ({ list: [], maintenance: false, outage: false, update: undefined });

export const faults = kept(healthy);

const HELP = `What the server can do wrong:
  fail PATH STATUS [TIMES]     answer every path that begins like this with a status (0 cuts the line)
  delay PATH MS [TIMES]        answer later
  expire                       end everybody's session
  maintenance on|off           503 everywhere, and the app is told to wait
  outage on|off                502 everywhere, and the app is sent to the backup page
  update soft|force [VERSION]  offer or demand a newer app
  heal                         forget all of these`;

/**
 * Each pattern is anchored at both ends, and its captured groups become the arguments of `run`,
 * undefined where an optional one is absent.
 */
const COMMANDS: [pattern: RegExp, run: (world: World, ...words: (string | undefined)[]) => void][] = [
  [
    /^(fail|delay) (\/\S*) (\d+)(?: (\d+))?$/,
    (world, verb, path = '', value, times) => {
      // 'fail /content/ 500 2' becomes status 500, delay 0 and two uses. Without TIMES the count
      // is Infinity, which counting down never lowers.
      const what = verb === 'fail' ? { status: Number(value), delay: 0 } : { delay: Number(value) };
      faults(world).list.push({ path, ...what, left: Number(times ?? Infinity) });
    },
  ],
  [/^expire$/, (world) => sessions(world).clear()],
  [/^maintenance (on|off)$/, (world, value) => (faults(world).maintenance = value === 'on')],
  [/^outage (on|off)$/, (world, value) => (faults(world).outage = value === 'on')],
  [
    /^update (soft|force)(?: ([\d.]+))?$/,
    (world, kind, version = '99.0.0') =>
      (faults(world).update = { version, type: `${kind as 'soft' | 'force'}_update` }),
  ],
  [/^heal$/, (world) => Object.assign(faults(world), healthy())],
];

/** Makes the server fail on purpose. The same commands come from the console, from `POST /local` and from journeys. */
export const command = (world: World, line: string): string => {
  // The patterns expect single spaces between words, so longer gaps are closed first.
  const text = line.trim().replace(/\s+/g, ' ');
  for (const [pattern, run] of COMMANDS) {
    const words = pattern.exec(text);
    if (!words) continue;
    run(world, ...words.slice(1));
    return `ok: ${text}`;
  }
  // Reached when no pattern fits; nothing has changed then.
  return HELP;
};

/**
 * Maintenance and outage apply to paths with these beginnings; listed faults can meet other paths
 * too.
 */
const BACKENDS = ['/identity/', '/content/', '/commerce/', '/forum/'];

/** Waits or throws as the commands say; gives back normally when nothing is wrong. */
export const meetFaults = async (world: World, path: string) => {
  const state = faults(world);
  const met = state.list.filter((fault) => path.startsWith(fault.path) && fault.left > 0);
  // Every matching fault loses a use, even one whose status isn't the one sent. Counting before
  // the wait keeps a parallel request from taking the same last use.
  for (const fault of met) fault.left -= 1;
  // Delays don't add up: 200 and 500 wait 500 ms. The leading 0 covers an empty list, for which
  // Math.max would give -Infinity.
  const delay = Math.max(0, ...met.map((fault) => fault.delay));
  if (delay) await new Promise((resolve) => setTimeout(resolve, delay));
  // Of several statuses, the one ordered first wins.
  const status = met.find((fault) => fault.status !== undefined)?.status;
  if (status !== undefined) throw refuse(status, 'This answer was asked for at the console.');
  if (!BACKENDS.some((backend) => path.startsWith(backend))) return;
  // Comes before the outage, so it decides when both are on. The heartbeat check gets 400 instead
  // of 503.
  if (state.maintenance) throw new Answer(path.endsWith('/heartbeat/check') ? 400 : 503, { status: false });
  if (state.outage) throw new Answer(502, '<html><body>Bad gateway</body></html>', { 'Content-Type': 'text/html' });
};
