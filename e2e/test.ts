import { test as base, type Browser } from '@playwright/test';

import { startServer } from '../local/server';
import { WEB_BUILD } from '../scripts/webBuild';
import { launchBrowser } from './browser';

/** Each worker has a browser and a server of its own. */
export const test = base.extend<object, { browser: Browser; address: string }>({
  browser: [
    async ({}, use) => {
      const browser = await launchBrowser();
      await use(browser);
      await browser.close();
    },
    { scope: 'worker', timeout: 60_000 },
  ],
  address: [
    async ({}, use) => {
      const { address, server } = await startServer(WEB_BUILD, 0);
      await use(address);
      server.close();
    },
    { scope: 'worker' },
  ],
  baseURL: async ({ address }, use) => use(address),
});

export { expect } from '@playwright/test';
