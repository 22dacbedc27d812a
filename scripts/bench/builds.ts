/*
 * Produces the two builds that the benchmark compares, each with a browser folder, the size of the
 * Android bytecode and the plain Android script. The app is built in place; the empty page is
 * built in a temporary copy of the project whose entry is replaced, so both go through the same
 * configuration and tools. A failed export throws with the tool's output, which ends the
 * benchmark.
 */
import { cpSync, mkdtempSync, readdirSync, readFileSync, rmSync, statSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { ROOT, run } from '../run';
import { buildWeb, hintFirstScript, WEB_BUILD } from '../webBuild';

export interface Builds {
  /** The folder of the browser build. */
  web: string;
  /** The phone's script, before and after it is compiled to bytecode. */
  script: string;
  /**
   * In bytes; the caller divides by 1024.
   */
  bytecodeSize: number;
}

/**
 * Replaces the copy's src/app/index.ts, so `./register` and `@/` are resolved inside the copy.
 */
const EMPTY_PAGE = `
import { createElement } from 'react';
import { View } from 'react-native';
import { Text } from '@/components/basics/Text';
import { register } from './register';
register(() => createElement(View, null, createElement(Text, { role: 'heading' }, 'Hello')));
`;

const exported = async (project: string, platform: 'web' | 'android', ...more: string[]) => {
  // The extra flags are part of the folder name, so the bundle with bytecode and the one without
  // it don't overwrite each other: `bench`, `android` and `--no-bytecode` give
  // `benchandroid--no-bytecode`.
  const folder = join(project, 'dist', ['bench', platform, ...more].join(''));
  const args = ['export', '--platform', platform, '--output-dir', folder, ...more];
  const { ok, output } = await run('expo', args, { SETTINGS_FILE: '.env.example', CI: '1' }, project);
  if (!ok) throw new Error(output);
  if (platform === 'web') hintFirstScript(folder);
  return folder;
};

/**
 * Takes the first file in the folder, so it counts on the export leaving just one script there.
 */
const androidFile = (folder: string) => {
  const scripts = join(folder, '_expo/static/js/android');
  return join(scripts, readdirSync(scripts)[0] ?? '');
};

const androidBuilds = async (project: string) => ({
  bytecodeSize: statSync(androidFile(await exported(project, 'android'))).size,
  script: readFileSync(androidFile(await exported(project, 'android', '--no-bytecode')), 'utf8'),
});

export const buildApp = async (): Promise<Builds> => {
  const { ok, output } = await buildWeb();
  if (!ok) throw new Error(output);
  return { web: WEB_BUILD, ...(await androidBuilds(ROOT)) };
};

/** The least that these tools can build: one heading, nothing of the app. It lies in a folder that `remove` clears. */
export const buildEmptyPage = async (): Promise<Builds & { remove: () => void }> => {
  const project = mkdtempSync(join(tmpdir(), 'empty-page-'));
  for (const name of readdirSync(ROOT)) {
    // Build results and native projects stay behind, and node_modules is linked below instead of
    // copied.
    if (!['node_modules', 'android', 'ios', 'dist', '.git'].includes(name)) {
      cpSync(join(ROOT, name), join(project, name), { recursive: true });
    }
  }
  symlinkSync(join(ROOT, 'node_modules'), join(project, 'node_modules'));
  // Has to follow the copying, which would otherwise put the app's own entry back.
  writeFileSync(join(project, 'src/app/index.ts'), EMPTY_PAGE);
  return {
    web: await exported(project, 'web'),
    ...(await androidBuilds(project)),
    // Deletes the link to node_modules, not the packages that it points to.
    remove: () => rmSync(project, { recursive: true, force: true }),
  };
};
