/*
 * Checks the sheet that picks the country of a mobile number, as part of the login form.
 * `openCountries` walks to it from the start screen, with +63 chosen beforehand. The tests then
 * search, pick and leave by keyboard, and look at the number that is sent.
 */
import type { Page } from '@playwright/test';

import { expect, test } from './test';

const openCountries = async (page: Page) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Log in' }).click();
  await page.getByRole('link', { name: 'Log in with Mobile no.' }).click();
  await page.getByRole('button', { name: '+63' }).click();
};

test('the country of a mobile number is found by any part of its name, and goes with the number', async ({ page }) => {
  await openCountries(page);
  const sheet = page.getByRole('dialog');
  const philippines = sheet.getByRole('button', { name: 'Philippines', pressed: true });
  await expect(philippines).toBeVisible();

  const search = sheet.getByRole('textbox', { name: 'Search country' });
  // Taken as a pattern this would match every country. It has to be taken as plain text and find
  // none.
  await search.fill('.*');
  await expect(sheet.getByText('No results found.')).toBeVisible();
  // Lies across the two words of "United Kingdom" and in capitals, so neither word starts nor case
  // may matter.
  await search.fill('ED KING');
  await expect(sheet.getByRole('button', { name: /\+/ })).toHaveText(['+44United Kingdom']);
  await search.fill('');
  await expect(philippines).toBeVisible();

  // "pan" is the end of "Japan". Tab goes from the field to that country and Enter picks it, hence
  // +81.
  await search.fill('pan');
  await search.press('Tab');
  await page.keyboard.press('Enter');
  await expect(sheet).toHaveCount(0);
  await expect(page.getByRole('button', { name: '+81' })).toBeFocused();

  // Listens before the form is sent. The number goes out as +81 and 9012345678 joined.
  const sent = page.waitForRequest('**/api/user/login');
  await page.getByRole('textbox', { name: 'Mobile number' }).fill('9012345678');
  await page.getByRole('textbox', { name: 'Password' }).fill('Adobo123!');
  await page.keyboard.press('Enter');
  expect((await sent).postDataJSON()).toMatchObject({ phone: '+819012345678' });
});

test('a keyboard reaches the last country of a long list, and leaves them without a choice', async ({ page }) => {
  await openCountries(page);
  const last = page.getByRole('button', { name: 'Uzbekistan' });
  const focused = page.locator(':focus');
  await page.getByRole('textbox', { name: 'Search country' }).fill('an');
  await expect(last).toBeHidden();
  // Goes on until the last country shows, at most 99 stops, so a list that never gets there fails
  // instead of hanging. Each stop has to be on screen, which means that the list scrolls along
  // with the focus.
  for (let stops = 0; stops < 99 && !(await last.isVisible()); stops++) {
    await page.keyboard.press('Tab');
    await expect(focused).toBeInViewport();
  }
  await expect(last).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).press('Enter');
  await expect(page.getByRole('button', { name: '+63' })).toBeFocused();
});
