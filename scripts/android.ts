import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { run } from './run';

/** The bytecode bundle that a phone would load. */
export const androidBundle = () =>
  run('expo', ['export', '--platform', 'android', '--output-dir', join('dist', 'android')], { CI: '1' });
