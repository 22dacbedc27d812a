/*
 * Starts a tool as a child process and gathers its output, exit state and duration. A failure is
 * reported as `ok: false` and not as a rejection, so callers have to look at `ok`.
 */
import { spawn } from 'node:child_process';
import { join } from 'node:path';

export const ROOT = join(__dirname, '..');

export interface Outcome {
  ok: boolean;
  output: string;
  seconds: number;
}

/** Runs one of the project's own tools and keeps what it prints. */
export const run = (command: string, args: string[], env: Record<string, string> = {}, cwd = ROOT): Promise<Outcome> =>
  new Promise((resolve) => {
    const started = Date.now();
    const child = spawn(command, args, {
      cwd,
      env: { ...process.env, PATH: `${join(ROOT, 'node_modules', '.bin')}:${process.env.PATH}`, ...env },
      stdio: ['ignore', 'pipe', 'pipe'],
    });
    let output = '';
    // Both streams go into one text, in the order in which their chunks arrive.
    const keep = (chunk: Buffer) => (output += chunk.toString());
    child.stdout.on('data', keep);
    child.stderr.on('data', keep);
    const end = (ok: boolean) => resolve({ ok, output, seconds: Math.round((Date.now() - started) / 1000) });
    // Comes when the tool can't be started. If `close` follows, its call changes nothing, since a
    // promise settles once.
    child.on('error', (error) => {
      output += error.message;
      end(false);
    });
    child.on('close', (code) => end(code === 0));
  });
