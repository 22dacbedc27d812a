/*
 * Starts the app in a browser and looks at the keys it leaves in local storage: once after a
 * normal start and a reload, once after a start from a planted value.
 */
import { expect, test } from './test';

const savedKeys = () => Object.keys(localStorage).filter((key) => key.startsWith('root'));

test('the app starts, and again from what it saved, which nobody else can read', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByRole('heading').first()).toBeVisible();
  await expect.poll(() => page.evaluate(savedKeys)).toContain('root/app');
  const saved = await page.evaluate(() => localStorage.getItem('root/app'));
  // Forty or more characters of the Base64 alphabet and nothing else, so plain JSON with its
  // braces and quotes fails here.
  expect(saved).toMatch(/^[A-Za-z0-9+/=]{40,}$/);

  await page.reload();
  await expect(page.getByRole('heading').first()).toBeVisible();
  expect((await page.evaluate(savedKeys)).filter((key) => key.startsWith('root.unreadable'))).toEqual([]);
});

test('an unreadable saved state gives a fresh app and is put aside', async ({ page }) => {
  await page.addInitScript(() => {
    // An init script runs on each page load, so the check keeps it from overwriting what is
    // already saved.
    if (!localStorage.getItem('root/app')) localStorage.setItem('root/app', '{"foreign":true}');
  });
  await page.goto('/');
  await expect(page.getByRole('heading').first()).toBeVisible();
  const aside = () => Object.entries(localStorage).find(([key]) => /^root\.unreadable\/\d+\/app$/.test(key))?.[1];
  await expect.poll(() => page.evaluate(aside)).toBe('{"foreign":true}');
});
