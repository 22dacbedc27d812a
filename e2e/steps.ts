import type { Page } from '@playwright/test';

import { expect } from './test';

/** From the first page to the home tab of a member of the sample data. */
export const signIn = async (page: Page, email = 'maria@tav.example') => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Log in' }).click();
  await page.getByRole('textbox', { name: 'Email' }).fill(email);
  await page.getByRole('textbox', { name: 'Password' }).fill('Adobo123!');
  await page.getByRole('button', { name: 'Log in' }).click();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
};
