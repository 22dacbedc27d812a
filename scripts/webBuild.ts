import {
  copyFileSync,
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import { join } from 'node:path';

import { faces } from './faces';
import { ROOT, run } from './run';

export const WEB_BUILD = join(ROOT, 'dist', 'web');

const SOURCES = [
  'src',
  'public',
  'app.config.ts',
  '.env.example',
  'package-lock.json',
  'scripts/faces.ts',
  'metro.config.js',
  'scripts/webBuild.ts',
];

const newest = (path: string): number => {
  const stat = statSync(path);
  if (!stat.isDirectory()) return stat.mtimeMs;
  return Math.max(0, ...readdirSync(path).map((name) => newest(join(path, name))));
};

const isUpToDate = () => {
  const page = join(WEB_BUILD, 'index.html');
  if (!existsSync(page)) return false;
  const built = statSync(page).mtimeMs;
  return SOURCES.every((source) => newest(join(ROOT, source)) < built);
};

/** On a phone the faces are part of the app; a browser fetches each one when a text first uses it. */
const addFonts = () => {
  const folder = join(WEB_BUILD, 'fonts');
  mkdirSync(folder, { recursive: true });
  const rules = faces.map(({ face, file }) => {
    copyFileSync(join(ROOT, file), join(folder, `${face}.ttf`));
    return `@font-face{font-family:"${face}";src:url(${face}.ttf);font-display:swap;font-weight:100 900}`;
  });
  writeFileSync(join(folder, 'fonts.css'), rules.join('\n'));
};

/** Nearly all of the first script runs at once: a browser that knows so compiles it while it arrives. */
export const hintFirstScript = (build: string) => {
  const folder = join(build, '_expo/static/js/web');
  for (const name of readdirSync(folder).filter((one) => /^index-.*\.js$/.test(one))) {
    const script = readFileSync(join(folder, name), 'utf8');
    writeFileSync(join(folder, name), `//# allFunctionsCalledOnLoad\n${script}`);
  }
};

/** Writes the browser build, which always talks to the server that it comes from. */
export const buildWeb = async () => {
  if (isUpToDate()) return { ok: true, output: 'The browser build is up to date.', seconds: 0 };
  rmSync(WEB_BUILD, { recursive: true, force: true });
  const outcome = await run('expo', ['export', '--platform', 'web', '--output-dir', WEB_BUILD], {
    SETTINGS_FILE: '.env.example',
    CI: '1',
  });
  if (outcome.ok) {
    addFonts();
    hintFirstScript(WEB_BUILD);
  }
  return outcome;
};
