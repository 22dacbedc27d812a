import { test as base, type Browser } from '@playwright/test';

import { popups } from '../local/areas/banners';
import { type LocalServer, startServer } from '../local/server';
import type { Start } from '../local/world';
import { WEB_BUILD } from '../scripts/webBuild';
import { launchBrowser } from './browser';

interface Journey {
  /** What the server holds at the beginning: `test.use({ start: 'empty' })`. */
  start: Start;
  /** Whether screens greet with their popups, which cover everything else: `test.use({ hasPopups: true })`. */
  hasPopups: boolean;
  /** The server of this journey alone, to make it fail on purpose or to look at what it remembers. */
  local: LocalServer;
}

export const test = base.extend<Journey, { browser: Browser }>({
  browser: [
    async ({}, use) => {
      const browser = await launchBrowser();
      await use(browser);
      await browser.close();
    },
    { scope: 'worker', timeout: 60_000 },
  ],
  start: ['everyday', { option: true }],
  hasPopups: [false, { option: true }],
  local: async ({ start, hasPopups }, use) => {
    const local = await startServer(WEB_BUILD, 0, start);
    if (!hasPopups) popups(local.world).clear();
    await use(local);
    local.server.closeAllConnections();
    local.server.close();
  },
  baseURL: async ({ local }, use) => use(local.address),
});

export { expect } from '@playwright/test';
