/*
 * Checks how the app draws texts that come as markup: pictures that load when needed, players that
 * start on request, and foreign markup that must not run. `read` puts a body of the test's choice
 * in place of the About Us page and walks there as a guest. The markup for pictures and videos
 * comes from the app's own helpers, so writing and reading are tested together.
 */
import type { Page } from '@playwright/test';

import { generateIframe, generateImage, generateVideo } from '../src/foundation/helpers/markup';
import { expect, test } from './test';

const PLAY = { name: 'Play' };

/** Opens a text as the app draws it. */
const read = async (page: Page, body: string) => {
  // Has to stand before the page loads, so that the app can't get the server's own text first.
  await page.route('**/static-page/about_us', (route) => route.fulfill({ json: [{ title: 'About us', body }] }));
  await page.goto('/');
  await page.getByRole('link', { name: 'Continue as guest' }).click();
  await page.getByRole('button', { name: 'Menu' }).click();
  await page.getByRole('button', { name: 'About Us' }).click();
};

/** What the page has asked for under this path. */
const requestsOf = (page: Page, path: string) => {
  // The list goes on growing after it is returned. Call this before `read`, or the first requests
  // are missed.
  const seen: string[] = [];
  page.on('request', (request) => {
    if (request.url().includes(path)) seen.push(request.url());
  });
  return seen;
};

test('a long text loads its pictures as they come near, and no player before it is asked to play', async ({ page }) => {
  const pictures = requestsOf(page, '/site/pictures/');
  const videos = requestsOf(page, '/site/video');
  // Every sixth stall has a video: indexes 5, 17 and 29 a file, 11 and 23 the video site. Each
  // picture has its own height in its address, from 400 to 429, so that requests can be told
  // apart.
  const stalls = Array.from({ length: 30 }, (_, index) => {
    const picture = generateImage(`/site/pictures/fish.png?w=600&h=${400 + index}`);
    if (index % 6 !== 5) return `<h3>Stall ${index + 1}</h3>${picture}`;
    const isFile = index % 12 === 5;
    const video = isFile ? generateVideo('/site/videos/pancake.webm') : generateIframe('https://youtu.be/fish', 'Fish');
    return `<h3>Stall ${index + 1}</h3>${picture}${video}`;
  });
  await read(page, stalls.join(''));
  await expect(page.getByText('Stall 1', { exact: true })).toBeVisible();
  await expect.poll(() => pictures.length).toBeGreaterThan(1);
  // Leaves time for pictures too far down to be asked for, which would push the count up.
  await page.waitForTimeout(500);
  expect(pictures.length).toBeLessThan(8);
  expect(videos).toEqual([]);
  await expect(page.locator('video, iframe')).toHaveCount(0);

  await page.getByText('Stall 30').scrollIntoViewIfNeeded();
  // Stall 30 has index 29, so its picture is the one with h=429.
  await expect.poll(() => pictures.some((address) => address.endsWith('h=429'))).toBe(true);
});

test('a file plays, pauses and returns to its poster; the video site plays in its own frame', async ({ page }) => {
  const [file, site] = [generateVideo('/site/videos/pancake.webm'), generateIframe('https://youtu.be/fish', 'Fish')];
  await read(page, `<p>Watch</p>${file}${site}`);
  await expect(page.getByRole('button', PLAY)).toHaveCount(2);
  await page.getByRole('button', PLAY).first().click();
  await expect(page.getByText('0:04')).toBeVisible();
  await page.getByRole('button', { name: 'Pause' }).click();
  expect(await page.locator('video').evaluate((video: HTMLVideoElement) => video.paused)).toBe(true);
  // Resumes the file and lets it run out. At its end the player is taken away and both posters
  // offer Play again.
  await page.getByRole('button', PLAY).first().click();
  await expect(page.locator('video')).toHaveCount(0);
  await expect(page.getByRole('button', PLAY)).toHaveCount(2);

  await page.getByRole('button', PLAY).last().click();
  await expect(page.frameLocator('iframe').getByRole('button', { name: 'Pause' })).toBeVisible();
});

test('a video that cannot be played says so and can be tried again', async ({ page }) => {
  await read(page, generateVideo('/site/videos/missing.webm'));
  await page.getByRole('button', PLAY).click();
  await expect(page.getByText('There may be a problem with the server')).toBeVisible();
  await expect(page.getByRole('button', PLAY)).toBeVisible();
});

test('hostile markup is text and nothing more', async ({ page, context }) => {
  await read(
    page,
    `<script>window.hacked = 1</script><img src="x" onerror="window.hacked = 1">
     <a href="javascript:window.hacked=1">Prize</a> <a href="https://shop.example/">Shop</a>
     <iframe srcdoc="<script>parent.hacked = 1</script>" src="/site/stranger"></iframe>
     <div style="position:absolute;top:0;left:0;width:9999px;height:9999px;background-color:red">Cover</div>`,
  );
  await page.getByText('Prize').click();
  // A browser prefers `srcdoc` to `src`. Seeing the text of the `src` page means that the `srcdoc`
  // was dropped.
  await expect(page.frameLocator('iframe').getByText('Nothing to win')).toBeVisible();
  await expect(page.locator('iframe')).not.toHaveAttribute('sandbox', /allow-same-origin/);
  // Gives the broken picture time to fail and call its `onerror`, if that had survived.
  await page.waitForTimeout(500);
  expect(await page.evaluate(() => 'hacked' in window)).toBe(false);
  // Set on the context, because the link opens in another page, which a route of this page
  // wouldn't cover.
  await context.route('https://shop.example/', (route) => route.fulfill({ body: 'shop' }));
  const [shop] = await Promise.all([page.waitForEvent('popup'), page.getByRole('link', { name: 'Shop' }).click()]);
  expect(shop.url()).toBe('https://shop.example/');
  // The click succeeds only if the button itself is hit, so the huge red block can't be lying over
  // it.
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});
