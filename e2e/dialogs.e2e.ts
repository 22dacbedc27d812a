/*
 * Checks how dialogs come, hold the focus and go: the notice of an ended session first, then the
 * menu behind More. The tests get into the app through the shared steps and try the back key,
 * Escape and taps on the page, looking at what is still open and where the focus has gone.
 */
import type { Page } from '@playwright/test';

import { enterAsGuest, signIn } from './steps';
import { expect, test } from './test';

const hasFocus = (page: Page) => page.getByRole('dialog').evaluate((dialog) => dialog.contains(document.activeElement));

test('a session that has ended tells it once, lets nobody past, and signs the person out', async ({ page, local }) => {
  await signIn(page);
  local.command('expire');
  await page.getByRole('button', { name: 'Menu' }).click();
  const dialog = page.getByRole('dialog', { name: 'Sorry!' });
  await expect(dialog).toContainText('Your session has expired');

  // The notice has to outlast the back key, Escape and a click on the page behind it; only its own
  // button leads on.
  await page.evaluate(() => globalThis.device.back());
  await page.keyboard.press('Escape');
  await page.mouse.click(380, 20);
  await page.keyboard.press('Tab');
  await expect(dialog.getByRole('button', { name: 'Ok' })).toBeFocused();

  await page.keyboard.press('Enter');
  await expect(page.getByRole('textbox', { name: 'Email' })).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  // The drawer that was open has gone with the session.
  await expect(page.getByText('Hello Guest')).toBeHidden();
});

test('a menu takes the focus, keeps it, and gives it back', async ({ page }) => {
  await signIn(page);
  const more = page.getByRole('button', { name: 'More' });
  await more.press('Enter');
  await expect.poll(() => hasFocus(page)).toBe(true);
  // Checked after each key, as a focus that slips out and returns would pass a single check at the
  // end.
  for (const key of ['Shift+Tab', 'Tab', 'Tab']) {
    await page.keyboard.press(key);
    expect(await hasFocus(page)).toBe(true);
  }
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(more).toBeFocused();

  await more.press('Enter');
  await expect(page.getByRole('dialog')).toBeVisible();
  await page.evaluate(() => globalThis.device.back());
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(more).toBeVisible();
});

test('the second of two quick taps leaves the menu open, a tap beside it closes it', async ({ page }) => {
  await enterAsGuest(page);
  const more = page.getByRole('button', { name: 'More' });
  await more.dblclick();
  const menu = page.getByRole('dialog');
  await expect(menu.getByRole('button', { name: 'Community' })).toBeVisible();
  // A menu closing late would still pass the check above, so it is looked at again after a pause.
  await page.waitForTimeout(500);
  await expect(menu).toBeVisible();
  // A locator's click insists that the button itself is hit. The bare mouse hits whatever lies at
  // that point.
  const { x, y } = (await more.boundingBox())!;
  await page.mouse.click(x + 5, y + 5);
  await expect(menu).toBeHidden();
});
