/*
 * Checks that a session outlives a reload and that an expired one ends with a notice.
 */
import { signIn } from './steps';
import { expect, test } from './test';

test('a member who comes back is still signed in, until the session expires', async ({ page, local }) => {
  const greeting = page.getByText('Hello, Marya Luto');
  await signIn(page);
  await page.reload();
  await expect(greeting).toBeVisible();

  local.command('expire');
  await page.reload();
  const notice = page.getByRole('dialog').filter({ hasText: 'Your session has expired' });
  await notice.getByRole('button', { name: 'Ok' }).click();
  await expect(notice).toBeHidden();
  await expect(greeting).toBeHidden();

  // The second reload shows that the session has really been dropped and not just hidden from the
  // screen.
  await page.reload();
  await expect(page.getByRole('button', { name: 'Log in' })).toBeVisible();
});
