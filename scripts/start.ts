/*
 * Brings the browser build up to date, serves it on the local server and, in a terminal, passes
 * typed lines to that server as commands. A failed build stops it before any port is opened.
 */
import { createInterface } from 'node:readline';

import { startServer } from '../local/server';
import { buildWeb, WEB_BUILD } from './webBuild';

const listen = (port: number) => startServer(WEB_BUILD, port, 'everyday', console.log);

/** The port that was asked for, else the usual one or, when something else is there, any free one. */
const open = () =>
  process.env.PORT
    ? listen(Number(process.env.PORT))
    : listen(8080).catch((error) => {
        // Port 0 lets the system choose a free one, so the address has to be read from the result.
        if (error.code === 'EADDRINUSE') return listen(0);
        throw error;
      });

const main = async () => {
  console.log('Building what is missing ...');
  const { ok, output } = await buildWeb();
  if (!ok) {
    console.error(output);
    process.exitCode = 1;
    return;
  }
  const { address, command } = await open();
  console.log(`The app is open at ${address}`);
  if (!process.stdin.isTTY) return;
  console.log('Type "help" to see how to make the backends fail on purpose.');
  createInterface({ input: process.stdin }).on('line', (line) => console.log(command(line)));
};

void main();
