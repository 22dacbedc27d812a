/*
 * Checks when popups come and when they stay away. An advertisement belongs to Home and a tutorial
 * to Cook; closing one holds beyond a reload, and a guest gets no advertisement.
 */
import { signIn } from './steps';
import { expect, test } from './test';

test.use({ hasPopups: true });

test('a popup comes with its screen until it is closed, and then no more', async ({ page }) => {
  await signIn(page);
  const popup = page.getByRole('dialog');
  await expect(popup.getByRole('link', { name: 'Advertisement' })).toBeVisible();

  // The popup of Home is left open here. It is therefore back on the return to Home, and closed
  // only then.
  await page.getByRole('tab', { name: 'Cook' }).click();
  await expect(popup.getByRole('heading', { name: 'Save what you like' })).toBeVisible();
  await popup.getByRole('button', { name: 'Close' }).click();
  await expect(popup).toBeHidden();

  await page.getByRole('tab', { name: 'Home' }).click();
  await popup.getByRole('button', { name: 'Close' }).click();
  await expect(popup).toBeHidden();
  await page.reload();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  // A popup could come a moment after its screen, so its absence counts only after a pause.
  await page.waitForTimeout(1000);
  await expect(popup).toBeHidden();
});

test('a guest sees the tutorials only', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('link', { name: 'Continue as guest' }).click();
  await page.getByRole('tab', { name: 'Cook' }).click();
  await expect(page.getByRole('heading', { name: 'Save what you like' })).toBeVisible();
  await page.getByRole('tab', { name: 'Home' }).click();
  await page.waitForTimeout(500);
  await expect(page.getByRole('dialog')).toBeHidden();
});
