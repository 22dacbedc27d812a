/*
 * Checks the frame around the screens: tab bar, drawer, links, push messages, loss of network,
 * updates and resting services. The outside world is played from two sides: `device` in the page
 * stands for the phone, and `local.command` changes how the server answers. What a start depends
 * on has to be set before the page loads, by an init script or a command, while calls on `device`
 * reach the app that is already running.
 */
import type { Page } from '@playwright/test';

import { enterAsGuest, fillSignIn, signIn } from './steps';
import { expect, test } from './test';

/**
 * Reads the tabs as they are right now without waiting, so a test has to wait for something on the
 * screen first.
 */
const tabs = (page: Page) => page.getByRole('tab').allTextContents();

test('on a phone four tabs fit, the others wait behind More and change places', async ({ page }) => {
  await signIn(page);
  await expect(page.getByRole('tab')).toHaveText(['Home', 'Cook', 'Discover', 'Shop']);
  await expect(page.getByRole('tab', { name: 'Home' })).toHaveAttribute('aria-selected', 'true');

  // Names match by any part and in any case unless `exact` is set, so this keeps out buttons whose
  // names merely contain the word.
  await page.getByRole('button', { name: 'More', exact: true }).click();
  // A list asks for exactly these buttons in this order. The pattern lets the Notifications entry
  // carry more text than its name.
  await expect(page.getByRole('dialog').getByRole('button')).toHaveText([
    'Community',
    /Notifications/,
    'Events',
    'Deliver',
  ]);
  await page.getByRole('dialog').getByRole('button', { name: 'Events' }).click();
  await expect(page.getByRole('tab', { name: 'Events' })).toHaveAttribute('aria-selected', 'true');
  // Events takes the fourth place and Shop gives it up, while the first three stay where they
  // were.
  expect(await tabs(page)).toEqual(['Home', 'Cook', 'Discover', 'Events']);

  // The back key never switches tabs.
  await page.evaluate(() => device.back());
  await expect(page.getByRole('tab', { name: 'Events' })).toHaveAttribute('aria-selected', 'true');
});

test.describe('on a tablet', () => {
  test.use({ viewport: { width: 800, height: 1100 } });

  test('six tabs fit', async ({ page }) => {
    await enterAsGuest(page);
    expect(await tabs(page)).toEqual(['Home', 'Cook', 'Discover', 'Shop', 'Community', 'Notifications']);
  });
});

test('the drawer leads to the own pages and back, and is out of reach while it is closed', async ({ page }) => {
  await signIn(page);
  const entry = page.getByRole('button', { name: 'About Us' });
  // A search by role skips what is hidden from assistive technology, so a count of 0 means out of
  // reach and not merely out of sight.
  await expect(entry).toHaveCount(0);

  await page.getByRole('button', { name: 'Menu' }).click();
  await entry.click();
  await expect(page.getByRole('heading', { name: 'About Us' })).toBeVisible();
  await expect(entry).toHaveCount(0);
  await expect(page.getByRole('tab', { name: 'Home' })).toHaveCount(0);

  // The first back leaves the page and finds the drawer closed, so the menu is opened again. The
  // second back closes just the drawer, and the tabs are still there.
  await page.evaluate(() => device.back());
  await page.getByRole('button', { name: 'Menu' }).click();
  await expect(entry).toBeVisible();
  await page.evaluate(() => device.back());
  await expect(entry).toHaveCount(0);
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();

  await page.getByRole('button', { name: 'Menu' }).click();
  await page.getByRole('button', { name: 'Logout' }).click();
  await expect(page.getByPlaceholder('Password')).toBeVisible();
});

test('a link that started the app opens its screen, and going back leads home', async ({ page }) => {
  // Runs in every new document ahead of the app's own scripts, so the link is in place when the
  // app looks for what started it. Only this part of the device is given, hence the cast.
  await page.addInitScript(() => {
    globalThis.device = { launch: { link: `${location.origin}/site/guideline` } } as typeof device;
  });
  await page.goto('/');
  await expect(page.getByRole('heading', { name: /guideline/i })).toBeVisible();
  await page.evaluate(() => device.back());
  await expect(page.getByRole('tab', { name: 'Home' })).toHaveAttribute('aria-selected', 'true');
});

test('a link to a member’s page reaches it through the sign-in', async ({ page }) => {
  await enterAsGuest(page);
  // This link arrives while the app runs as a guest. After the sign-in its page has to come up
  // without the link being opened again.
  await page.evaluate(() => device.open(`${location.origin}/site/user-profile/my-referral-code`));
  await fillSignIn(page);
  await expect(page.getByText('Redirecting...')).toBeVisible();
  await expect(page.getByRole('heading', { name: /referral code/i })).toBeVisible();
});

test('a push message is counted, shown and led to where it names, also when its notice starts the app', async ({
  page,
}) => {
  await signIn(page);
  await page.evaluate(() =>
    device.push(
      { type: 'static_page', action: 'guideline', in_app_subject: 'Live tonight', text: 'Adobo', is_push: 'true' },
      { id: 'a' },
    ),
  );
  // Asks the page anew on each poll. Until the notice is there the result is undefined, which
  // doesn't match and is tried again. The title comes from `in_app_subject`, the body from `text`.
  const find = () => page.evaluate(() => device.notifications.find(({ id }) => id === 'a'));
  await expect.poll(find).toMatchObject({ title: 'Live tonight', body: 'Adobo' });
  // Kept outside the page, because the reload further down starts a new document and this notice
  // has to be handed to it.
  const notice = await find();
  await page.evaluate(() => device.press('a'));
  await expect(page.getByRole('heading', { name: /guideline/i })).toBeVisible();

  // What the push service shows by itself stays as it is.
  const shown = { title: 'Sale', body: 'Today' };
  await page.evaluate((notification) => device.push({}, { id: 'b', background: true, notification }), shown);
  // The check below could pass at once, so the app first gets time to alter the notice, if it were
  // going to.
  await page.waitForTimeout(200);
  expect(await page.evaluate(() => device.notifications)).toContainEqual({ id: 'b', ...shown, data: {} });

  // The function runs in the page and can't see the test's variables, so the notice travels as an
  // argument. The poll above has shown that it exists.
  await page.addInitScript((notification) => {
    globalThis.device = { launch: { notification } } as typeof device;
  }, notice!);
  await page.reload();
  await expect(page.getByRole('heading', { name: /guideline/i })).toBeVisible();
});

test('a deep link of the attribution service, before and while the app runs', async ({ page }) => {
  await page.addInitScript(() => {
    globalThis.device = { launch: { attribution: `${location.origin}/site/shop` } } as typeof device;
  });
  await page.goto('/');
  await expect(page.getByRole('tab', { name: 'Shop' })).toHaveAttribute('aria-selected', 'true');
  // Events isn't among the four tabs that a phone shows at first, so the link also has to bring it
  // into the bar.
  await page.evaluate(() => device.attribution(`${location.origin}/site/events`));
  await expect(page.getByRole('tab', { name: 'Events' })).toHaveAttribute('aria-selected', 'true');
});

test('nobody is signed out by a link without being asked', async ({ page }) => {
  await signIn(page);
  await page.evaluate(() => device.open(`${location.origin}/site/forgot?type=phone&value=9171234567`));
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(page.getByText('Hello, Marya Luto')).toBeVisible();
});

test('without a network the app says so until the person goes on', async ({ page, context }) => {
  await enterAsGuest(page);
  await page.getByRole('button', { name: 'Menu' }).click();
  await page.getByRole('button', { name: 'About Us' }).click();
  const screen = page.getByRole('heading', { name: 'About Us' });
  await expect(screen).toBeVisible();
  await context.setOffline(true);
  // Without a network the button is there but can't be pressed, and the screen has made way for
  // the message.
  const reload = page.getByRole('button', { name: 'Reload' });
  await expect(reload).toBeDisabled();
  await expect(screen).toHaveCount(0);
  // Nothing moves under the page.
  await page.evaluate(() => device.back());
  await context.setOffline(false);
  // The click waits by itself until the button is enabled. That the same page returns shows that
  // the back key did nothing in the meantime.
  await reload.click();
  await expect(screen).toBeVisible();
});

test('a newer app is offered, a necessary one demanded', async ({ page, local, context }) => {
  // Given before the first load, so that the app meets the newer version as it starts.
  local.command('update soft');
  await page.goto('/');
  await page.getByRole('dialog').getByRole('button', { name: 'Not Now' }).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  local.command('update force');
  await page.reload();
  // The wait begins before the click, since the store's page could otherwise open before anyone
  // listens.
  const store = context.waitForEvent('page');
  await page.getByRole('dialog').getByRole('button', { name: 'Update' }).click();
  await store;
  await page.keyboard.press('Escape');
  // Escape has left the dialog open, and a single entry in the list also means that there is no
  // Not Now this time.
  await expect(page.getByRole('dialog').getByRole('button')).toHaveText(['Update']);
});

test('a package that waits is downloaded and started; one that fails leads back', async ({ page }) => {
  await page.addInitScript(() => {
    globalThis.device = { update: { mandatory: true } } as typeof device;
  });
  await page.goto('/');
  await page.getByRole('button', { name: 'Update' }).click();
  await expect(page.getByRole('progressbar')).toHaveAttribute('aria-valuenow', '100');
  await page.evaluate(() => {
    device.update = null;
  });
  // Listens before the click, or the load event of the restart could be missed.
  const restarted = page.waitForEvent('load');
  await page.getByRole('button', { name: 'Restart now' }).click();
  await restarted;

  // The restart has run the init script again, so a mandatory package waits once more in spite of
  // the null above. This time its download is made to fail.
  await page.evaluate(() => Object.assign(device.update!, { fails: true }));
  await page.getByRole('button', { name: 'Update' }).click();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByRole('button', { name: 'Update' })).toBeVisible();
});

test('services that rest say so, and going back leads to the app', async ({ page, local }) => {
  await signIn(page);
  local.command('maintenance on');
  await page.getByRole('button', { name: 'Menu' }).click();
  await expect(page.getByRole('heading', { name: /Down for Maintenance/ })).toBeVisible();
  // The server recovers before the back key is pressed, so that the app doesn't run into the same
  // answer on its way back.
  local.command('heal');
  await page.evaluate(() => device.back());
  await expect(page.getByRole('heading', { name: /Down for Maintenance/ })).toHaveCount(0);

  // The outage is met by a fresh start, and its page stands in a frame of its own, which needs
  // `frameLocator`.
  local.command('outage on');
  await page.reload();
  await expect(page.frameLocator('iframe').getByRole('heading', { name: /right back/ })).toBeVisible();
});
