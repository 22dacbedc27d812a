/*
 * Drives the app's screens that show web pages in an iframe, from the cart and its payment to
 * pages that fail, hang or misbehave. Most journeys put a cart into the local server's world, sign
 * in and open it. From there they look at three sides: what the iframe shows, what the app shows
 * around it, and which keys lie in the local storage that the app shares with those pages.
 */
import type { Page } from '@playwright/test';

import { carts } from '../local/areas/cart';
import type { LocalServer } from '../local/server';
import { signIn } from './steps';
import { expect, test } from './test';

const BRIDGE_KEYS = ['isWebView', 'access_token', 'refresh_token', 'aliasUser', 'guest_token'];

/**
 * Keeps the order of BRIDGE_KEYS, not that of the storage, so the results can be compared with a
 * slice of that list.
 */
const bridgeKeys = async (page: Page) => {
  const keys = await page.evaluate(() => Object.keys(localStorage));
  return BRIDGE_KEYS.filter((key) => keys.includes(key));
};

/**
 * The function runs inside the page, where `device` is a global; the cast only tells TypeScript
 * about it.
 */
const pressBack = (page: Page) =>
  page.evaluate(() => (globalThis as unknown as { device: { back(): void } }).device.back());

/**
 * A frame locator refuses to choose between several matches. A screen left underneath keeps its
 * iframe, so only the visible one may count.
 */
const webPage = (page: Page) => page.frameLocator('iframe >> visible=true');

/** With two bottles of soy sauce in it. */
const openCart = async (page: Page, local: LocalServer) => {
  // Set before signing in, so the cart is already filled when the app first asks for it.
  carts(local.world).set('member 1', new Map([['10011', 2]]));
  await signIn(page);
  await page.getByRole('button', { name: 'Cart' }).click();
};

test('the cart knows the member, the app keeps count, and nothing stays behind', async ({ page, local }) => {
  await page.addInitScript(() => localStorage.setItem('theme', 'dark'));
  await openCart(page, local);
  await expect(page.getByText('Please wait')).toBeVisible();
  await expect(webPage(page).getByText('Signed in as Marya Luto')).toBeVisible();
  await expect(page.getByText('Please wait')).toBeHidden();
  // The first four keys without `guest_token`, because a member is signed in.
  expect(await bridgeKeys(page)).toEqual(BRIDGE_KEYS.slice(0, 4));

  await webPage(page).getByRole('button', { name: 'Increase' }).click();
  await expect(webPage(page).getByText('Check out ₱97.50')).toBeVisible();
  await pressBack(page);
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  // Two bottles and one press on Increase make three, and the app's own count has to follow the
  // change made inside the iframe.
  await expect(page.getByText('3', { exact: true })).toBeVisible();
  expect(await bridgeKeys(page)).toEqual([]);
  // Only the bridge's keys may go: a foreign key and the app's saved state have to outlast the
  // cart.
  expect(await page.evaluate(() => [localStorage.getItem('theme'), !!localStorage.getItem('root/app')])).toEqual([
    'dark',
    true,
  ]);
});

test('a stranger in the same view learns nothing and commands nothing', async ({ page, local }) => {
  await openCart(page, local);
  await webPage(page).getByRole('link', { name: 'An offer from somebody else' }).click();
  await expect(webPage(page).getByText('It has found out: nothing')).toBeVisible();
  // Five orders a second to leave the cart.
  await page.waitForTimeout(1000);
  await expect(webPage(page).getByText('Nothing to win')).toBeVisible();
});

test('paying leads through the provider to the order, and the back key through the orders', async ({ page, local }) => {
  await openCart(page, local);
  await webPage(page).getByRole('link', { name: 'Check out' }).click();
  await webPage(page).getByRole('link', { name: 'Pay now' }).click();
  await webPage(page).getByRole('button', { name: 'Show order' }).click();

  await expect(webPage(page).getByRole('heading', { name: 'Order 51002' })).toBeVisible({ timeout: 12_000 });
  await pressBack(page);
  await expect(webPage(page).getByRole('heading', { name: 'My orders' })).toBeVisible();
  await pressBack(page);
  await expect(webPage(page).getByText('Thank you!')).toBeVisible();
  // It lay under the orders, and still knows the member.
  expect(await bridgeKeys(page)).toContain('access_token');
  await pressBack(page);
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  // The two bottles became an order, so the count that stood at 2 is gone.
  await expect(page.getByText('2', { exact: true })).toBeHidden();
});

test('a page that fails or never comes can be asked for again, or left', async ({ page, local }) => {
  local.command('fail /site/cart 500 1');
  await openCart(page, local);
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(webPage(page).getByText('Signed in as Marya Luto')).toBeVisible();
  await pressBack(page);

  await page.route('**/site/cart?', (route) => route.abort());
  await page.getByRole('button', { name: 'Cart' }).click();
  await page.getByRole('button', { name: 'Back' }).click();
  // With the route in place the browser would go on aborting, and the delay set on the server
  // below would never be felt.
  await page.unroute('**/site/cart?');

  // Installed before the cart opens, so that timers started by its screen run on the clock that is
  // moved forward. The server's delay of 60 seconds runs in real time, so the page is still
  // missing after the jump of 21.
  await page.clock.install();
  local.command('delay /site/cart 60000');
  await page.getByRole('button', { name: 'Cart' }).click();
  await page.clock.fastForward(21_000);
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});

test('a site that forgets its visitor is not loaded for ever', async ({ page, local }) => {
  let loads = 0;
  // Answers in place of the server with a page that throws its token away, and counts how often it
  // is asked for.
  await page.route('**/site/cart?*', (route) => {
    loads += 1;
    return route.fulfill({
      contentType: 'text/html',
      body: '<script>localStorage.removeItem("access_token")</script>',
    });
  });
  await openCart(page, local);
  await expect.poll(() => loads).toBeGreaterThan(3);
  const before = loads;
  await page.waitForTimeout(1000);
  // This limits the pace and doesn't ask for a full stop: with 4 loads before the pause, up to 8
  // after it pass.
  expect(loads - before).toBeLessThan(5);
});

test('a page that comes in place of data runs apart from the app', async ({ page }) => {
  // Each attempt has its own `try`, so a blocked look at the parent doesn't spare the app the
  // second one, which would replace the whole window. If the first is blocked, the text stays
  // "kept out".
  const body = `<html><body><h1>Under repair</h1><p id="loot">kept out</p><script>
    try { document.getElementById('loot').textContent = parent.document.title + Object.keys(localStorage); } catch {}
    try { top.location = 'about:blank'; } catch {}
  </script></body></html>`;
  await page.route('**/static-page/about_us', (route) => route.fulfill({ contentType: 'text/html', body }));
  await page.goto('/');
  await page.getByRole('link', { name: 'Continue as guest' }).click();
  await page.getByRole('button', { name: 'Menu' }).click();
  await page.getByRole('button', { name: 'About Us' }).click();
  await expect(webPage(page).getByText('Under repair')).toBeVisible();
  await expect(webPage(page).getByText('kept out')).toBeVisible();
  await page.getByRole('button', { name: 'Go Back' }).click();
  await expect(page.getByRole('link', { name: 'Continue as guest' })).toBeVisible();
});
