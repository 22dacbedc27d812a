import type { Browser } from '@playwright/test';

import { startServer } from '../../local/server';

export const SLOWER = 4;

/** Notes the moment after which something can be read or tapped and the browser has drawn it. Runs in the page, as text. */
const WATCH_FOR_SCREEN = `
  requestAnimationFrame(function look() {
    const found = document.querySelector('h1, [role=heading], button, [role=button]');
    if (!found?.getClientRects().length) requestAnimationFrame(look);
    else requestAnimationFrame(() => setTimeout(() => (globalThis.usableAt = performance.now())));
  })`;

/** The milliseconds from the address to the first usable screen, on a processor four times slower. */
export const firstScreen = async (browser: Browser, folder: string) => {
  const { address, server } = await startServer(folder, 0);
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  await page.addInitScript(WATCH_FOR_SCREEN);
  await page.goto(address);
  const time = await page.waitForFunction('globalThis.usableAt').then((found) => found.jsonValue());
  await context.close();
  server.closeAllConnections();
  server.close();
  return Number(time);
};
