import { cpSync, existsSync, mkdtempSync, readdirSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { type Outcome, ROOT, run } from './run';

/** The bytecode bundle that a phone would load. */
export const androidBundle = () =>
  run('expo', ['export', '--platform', 'android', '--output-dir', join('dist', 'android')], { CI: '1' });

/** Generates the Android project from the app config, in a copy: a project that lies here already stays as it is. */
export const androidProject = async (): Promise<Outcome> => {
  const copy = mkdtempSync(join(tmpdir(), 'android-project-'));
  for (const name of readdirSync(ROOT)) {
    if (!['node_modules', 'android', 'ios', 'dist', '.git'].includes(name)) {
      cpSync(join(ROOT, name), join(copy, name), { recursive: true });
    }
  }
  symlinkSync(join(ROOT, 'node_modules'), join(copy, 'node_modules'));
  const outcome = await run('expo', ['prebuild', '--platform', 'android', '--no-install'], { CI: '1' }, copy);
  const manifest = join(copy, 'android/app/src/main/AndroidManifest.xml');
  const isWhole = existsSync(manifest) && readFileSync(manifest, 'utf8').includes('.MainActivity');
  rmSync(copy, { recursive: true, force: true });
  return { ...outcome, ok: outcome.ok && isWhole };
};
