import { createInterface } from 'node:readline';

import { startServer } from '../local/server';
import { buildWeb, WEB_BUILD } from './webBuild';

const main = async () => {
  console.log('Building what is missing ...');
  const { ok, output } = await buildWeb();
  if (!ok) {
    console.error(output);
    process.exitCode = 1;
    return;
  }
  const { address, command } = await startServer(WEB_BUILD, Number(process.env.PORT ?? 8080), 'everyday', console.log);
  console.log(`The app is open at ${address}`);
  if (!process.stdin.isTTY) return;
  console.log('Type "help" to see how to make the backends fail on purpose.');
  createInterface({ input: process.stdin }).on('line', (line) => console.log(command(line)));
};

void main();
