import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

import { type Browser, chromium } from '@playwright/test';

const INSTALLED = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

const findInstalled = () =>
  process.env.CHROMIUM_PATH ||
  (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder) => INSTALLED.map((name) => join(folder, name)))
    .find((file) => existsSync(file));

/** The machine's own Chromium, else the one that comes as a package and needs nothing installed. */
export const launchBrowser = async (): Promise<Browser> => {
  const installed = findInstalled();
  if (installed) return chromium.launch({ executablePath: installed });
  // Makes the package unpack the system libraries that a bare machine lacks.
  process.env.AWS_EXECUTION_ENV ??= 'AWS_Lambda_nodejs20.x';
  const { default: packaged } = await import('@sparticuz/chromium');
  // The package's own flags would switch off the rules between pages, which the app relies on.
  return chromium.launch({ executablePath: await packaged.executablePath(), args: ['--no-sandbox'] });
};
