/*
 * Makes the browser build, prints its output and sets the exit code.
 */
import { buildWeb } from './webBuild';

void buildWeb().then(({ ok, output }) => {
  console.log(output);
  process.exitCode = ok ? 0 : 1;
});
