import type { Browser, Page } from '@playwright/test';

import { fillSignIn } from '../../e2e/steps';
import { popups } from '../../local/areas/banners';
import { startServer } from '../../local/server';
import { SLOWER } from './firstScreen';

/** What runs in the page goes there as text. */
const SCROLLER = `[...document.querySelectorAll('div')]
  .filter((one) => one.scrollHeight > one.clientHeight * 2 && one.querySelector('[role=group]') && one.checkVisibility())
  .at(-1)`;

/** Scrolls at a hand's pace and notes the length of each frame and how many cards there are at a time. */
const SCROLL = `new Promise((done) => {
  const scroller = ${SCROLLER};
  const frames = [];
  const cards = [];
  let before;
  requestAnimationFrame(function next(now) {
    if (before) frames.push(now - before);
    before = now;
    scroller.scrollTop += 25;
    if (frames.length % 20 === 0) cards.push(scroller.querySelectorAll('[role=group]').length);
    if (frames.length < 400) requestAnimationFrame(next);
    else done({ frames, cards });
  });
})`;

/**
 * Counts the cards that React draws again from now on: a drawn component carries the first flag when its tree is
 * committed, and one that stood there before has an alternate.
 */
const COUNT_DRAWN_CARDS = `
  globalThis.drawnCards = 0;
  globalThis.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberUnmount() {},
    onPostCommitFiberRoot() {},
    onCommitFiberRoot(_id, root) {
      const look = (fiber) => {
        if (!fiber) return;
        const { item, style } = fiber.memoizedProps ?? {};
        if (fiber.alternate && fiber.flags & 1 && item?.entity_id && style) globalThis.drawnCards++;
        if (!fiber.alternate || fiber.child !== fiber.alternate.child) look(fiber.child);
        look(fiber.sibling);
      };
      look(root.current.child);
    },
  };`;

/** Opens the list of all recipes as a member and lets all its pages come. */
const openWholeList = async (page: Page, address: string) => {
  await page.goto(address);
  await page.getByRole('button', { name: 'Log in' }).click();
  await fillSignIn(page);
  await page.getByRole('tab', { name: 'Cook' }).click();
  await page.mouse.move(200, 500);
  const all = page.getByRole('button', { name: 'See more' });
  while (!(await all.isVisible())) await page.mouse.wheel(0, 600);
  await all.click();
  await page.getByRole('button', { name: 'SORT' }).waitFor();
  let pages = 0;
  page.on('response', (response) => response.url().includes('/api/en/search?') && pages++);
  while (pages < CARDS / 20 - 1) {
    await page.evaluate(`${SCROLLER}.scrollTop = 1e9`);
    await page.waitForTimeout(20);
  }
};

/** How many cards are drawn while one of them is saved. */
const countDrawnBySaving = async (page: Page) => {
  const marks = page.getByRole('checkbox', { name: 'Save' });
  await marks.last().click();
  await page.getByRole('checkbox', { name: /^Noche Buena/ }).click();
  await page.evaluate('drawnCards = 0');
  await page.getByRole('button', { name: 'Save Recipe' }).click();
  await page.getByText('Recipe saved successfully').waitFor();
  return page.evaluate('drawnCards') as Promise<number>;
};

const CARDS = 1000;
const place = (page: Page) => page.evaluate(`${SCROLLER}.scrollTop`) as Promise<number>;

/** A list of a thousand cards on a slow processor: how it scrolls, what it holds, and what one saved card costs. */
export const longList = async (browser: Browser, folder: string) => {
  const { address, server, world } = await startServer(folder, 0, 'crowded');
  popups(world).clear();
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  await page.addInitScript(COUNT_DRAWN_CARDS);
  await openWholeList(page, address);
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  await page.evaluate(`${SCROLLER}.scrollTop = 30000`);
  await page.waitForTimeout(1000);
  const { frames, cards } = (await page.evaluate(SCROLL)) as { frames: number[]; cards: number[] };

  const before = await place(page);
  await page.mouse.click(100, 500);
  await page.getByRole('button', { name: 'SORT' }).waitFor({ state: 'hidden' });
  await page.evaluate('device.back()');
  await page.getByRole('button', { name: 'SORT' }).waitFor();
  const after = await place(page);

  const drawn = await countDrawnBySaving(page);
  await context.close();
  server.closeAllConnections();
  server.close();
  return {
    slow: (100 * frames.filter((length) => length > 50).length) / frames.length,
    fewest: Math.min(...cards),
    most: Math.max(...cards),
    moved: after - before,
    drawn,
  };
};
