import type { Page } from '@playwright/test';

import { expect } from './test';

/** Fills the sign-in screen that is open, as a member of the sample data. */
export const fillSignIn = async (page: Page, email = 'maria@tav.example') => {
  await page.getByRole('textbox', { name: 'Email' }).fill(email);
  await page.getByRole('textbox', { name: 'Password' }).fill('Adobo123!');
  await page.getByRole('button', { name: 'Log in' }).click();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
};

/** From the first page to the home tab of a member of the sample data. */
export const signIn = async (page: Page, email?: string) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Log in' }).click();
  await fillSignIn(page, email);
};

/** From the first page to the home tab of a guest. */
export const enterAsGuest = async (page: Page) => {
  await page.goto('/');
  await page.getByRole('link', { name: 'Continue as guest' }).click();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
};
