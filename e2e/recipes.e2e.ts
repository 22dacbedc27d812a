/*
 * Checks the recipes from the Cook tab: saving into folders, stored content after a restart,
 * failed requests, sorting and filtering, the search history and the endless list. The tests enter
 * as member or guest, open the tab and find cards by their role and title. `local.command` delays
 * or fails the server's answers by path, and `heal` ends that, which is how late and missing
 * answers are brought about.
 */
import type { Page } from '@playwright/test';

import { enterAsGuest, signIn } from './steps';
import { expect, test } from './test';

const openTab = (page: Page) => page.getByRole('tab', { name: 'Cook' }).click();
const back = (page: Page) => page.getByRole('button', { name: 'Back' }).click();
const cards = (page: Page, title: string) => page.getByRole('group', { name: title });
/**
 * Gives the titles in the order of the page, without waiting for any to appear. Lists that are
 * still loading need `expect.poll` around it.
 */
const titles = (page: Page) => page.getByRole('group').evaluateAll((all) => all.map((card) => card.ariaLabel));

test('a recipe is saved into a folder and taken out again, and every card of it follows', async ({ page }) => {
  await signIn(page);
  await openTab(page);
  const adobo = cards(page, 'Classic Chicken Adobo');
  const saved = adobo.getByRole('checkbox', { name: 'Save', checked: true });
  // For the member, among the best, and in the endless list.
  await expect(adobo).toHaveCount(3);
  await adobo.first().getByRole('checkbox', { name: 'Save' }).click();
  await page.getByRole('checkbox', { name: /^Noche Buena/ }).click();
  await page.getByRole('button', { name: 'Save Recipe' }).click();
  await expect(page.getByText('Recipe saved successfully')).toBeVisible();
  // `exact` is needed, as "No" is also a part of longer names such as "Not Now" or
  // "Notifications".
  await page.getByRole('button', { name: 'No', exact: true }).click();
  // One card was ticked, yet all three that show the recipe have to follow.
  await expect(saved).toHaveCount(3);

  await page.getByRole('button', { name: 'Search' }).click();
  await page.getByRole('textbox').fill('adobo');
  await expect(page.getByRole('button', { name: 'Classic Chicken Adobo' })).toBeVisible();
  await page.getByRole('textbox').press('Enter');
  // A click needs exactly one match, so the search has to have left a single saved card of this
  // recipe.
  await saved.click();
  await page.getByRole('button', { name: 'Yes, Remove' }).click();
  await expect(adobo.getByRole('checkbox', { name: 'Save', checked: false })).toHaveCount(1);
  await back(page);
  await back(page);
  // The cards of the tab were out of sight during the removal and still have to show it on the
  // return.
  await expect(adobo).toHaveCount(3);
  await expect(saved).toHaveCount(0);
});

test('a member makes a folder on the way and lands in it', async ({ page }) => {
  await signIn(page);
  await openTab(page);
  await page.getByRole('checkbox', { name: 'Save', checked: false }).first().click();
  await page.getByRole('button', { name: 'Create New Folder' }).click();
  // The & is there to be refused. The same form then takes the plain name.
  await page.getByRole('textbox').fill('Soups & more');
  await page.getByRole('button', { name: 'Create', exact: true }).click();
  await expect(page.getByText(/^The folder name can only include letters/)).toBeVisible();
  await page.getByRole('textbox').fill('Soups');
  await page.getByRole('button', { name: 'Create', exact: true }).click();
  // The new folder opens as a page without the tab bar, so the missing tab shows that the member
  // has left the list.
  await expect(page.getByRole('tab', { name: 'Cook' })).toBeHidden();
});

test('after a restart the tab shows its last content before an answer comes', async ({ page, local }) => {
  await enterAsGuest(page);
  await openTab(page);
  await expect(page.getByRole('button', { name: 'SEAFOOD' })).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Community Recipes' })).toBeAttached();
  // Waits until a copy of real size has been stored. A reload before that would have nothing to
  // show.
  await expect
    .poll(() => page.evaluate(() => localStorage.getItem('root/recipes.recipesList')?.length))
    .toBeGreaterThan(9999);
  // Answers are held back far longer than the 3000 ms allowed below, so what appears by then must
  // come from the stored copy.
  local.command('delay /content/ 60000');
  await page.reload();
  await page.getByRole('link', { name: 'Continue as guest' }).click();
  await openTab(page);
  await expect(page.getByRole('button', { name: 'SEAFOOD' })).toBeVisible({ timeout: 3000 });
  await expect(page.getByRole('heading', { name: 'Community Recipes' })).toBeAttached();
});

test('what failed to load says so and can be had again', async ({ page, local }) => {
  await enterAsGuest(page);
  local.command('fail /content/api/en/ 404');
  await openTab(page);
  const retry = page.getByRole('button', { name: 'Try again' });
  // Tried once while the server still fails: the button has to be offered again. Only after `heal`
  // does the same tap bring the content.
  await retry.click();
  await expect(retry).toBeVisible();
  local.command('heal');
  await retry.click();
  await expect(page.getByRole('button', { name: 'SEAFOOD' })).toBeVisible();
  await expect(retry).toBeHidden();

  // Now only the search fails, so the tab is fine and the list behind it has to offer its own
  // retry.
  local.command('fail /content/api/en/search 404');
  await page.getByRole('button', { name: 'SEAFOOD' }).click();
  await expect(retry).toBeVisible();
  local.command('heal');
  await retry.click();
  await expect(cards(page, 'Garlic Butter Shrimp')).toBeVisible();
});

test('a guest sorts and filters a list; saving leads to the sign-in', async ({ page, local }) => {
  await enterAsGuest(page);
  await openTab(page);
  await page.getByRole('button', { name: 'CHICKEN', exact: true }).click();
  await expect
    .poll(() => titles(page))
    .toEqual(['Arroz Caldo with Crispy Garlic', 'Classic Chicken Adobo', 'Crispy Fried Chicken with Gravy']);
  // The answer to the order that was chosen first comes last.
  local.command('delay /content/api/en/search 1500 1');
  // Z-A is asked for first and its answer is held back; Most Reviews is asked for second and
  // answered at once. An app that simply showed the latest arrival would end up with Z-A.
  for (const order of ['Z-A', 'Most Reviews']) {
    await page.getByRole('button', { name: 'SORT' }).click();
    await page.getByRole('button', { name: order }).click();
  }
  const byReviews = ['Crispy Fried Chicken with Gravy', 'Classic Chicken Adobo', 'Arroz Caldo with Crispy Garlic'];
  await expect.poll(() => titles(page)).toEqual(byReviews);
  // Longer than the delay of 1500, so the late answer has come in by the time the order is checked
  // again.
  await page.waitForTimeout(2000);
  expect(await titles(page)).toEqual(byReviews);
  await page.getByRole('button', { name: 'SORT' }).click();
  await expect(page.getByRole('button', { pressed: true })).toHaveText('Most Reviews');
  await page.keyboard.press('Escape');

  await page.getByRole('button', { name: 'FILTER' }).click();
  await page.getByRole('button', { name: 'Key Ingredients' }).click();
  await page.getByRole('checkbox', { name: 'Rice' }).click();
  await page.getByRole('button', { name: 'Apply' }).click();
  await expect.poll(() => titles(page)).toEqual(['Arroz Caldo with Crispy Garlic']);

  // The filter has left one card, so the box needs no `first()`.
  await page.getByRole('checkbox', { name: 'Save' }).click();
  await expect(page.getByRole('button', { name: 'Log in' })).toBeVisible();
});

test('earlier searches come back newest first, and can be forgotten', async ({ page }) => {
  await enterAsGuest(page);
  await openTab(page);
  await page.getByRole('button', { name: 'Search' }).click();
  const field = page.getByRole('textbox');
  // The second "soup" doesn't make a second entry but moves the first one to the top: soup, then
  // a+b.*, then soup again gives soup, a+b.*. The signs in the middle word would mean something in
  // a pattern and have to be kept as typed.
  for (const word of ['soup', 'a+b.*', 'soup']) {
    await field.fill(word);
    // A word counts as a search once the typing has paused, so each one gets its pause before the
    // next replaces it.
    await page.waitForTimeout(700);
  }
  await field.fill('');
  const history = page.getByRole('button', { name: /soup|a\+b/ });
  await expect(history).toHaveText(['soup', 'a+b.*']);
  // Each entry has its own Clear. The first belongs to the newest word, soup, so a+b.* is left.
  await page.getByRole('button', { name: 'Clear' }).first().click();
  await expect(history).toHaveText(['a+b.*']);
  // The letters typed just before the tap don't come back over the chosen word.
  await field.pressSequentially('a+');
  await history.click();
  // Waits as long as for a typed word above, so that a belated "a+" would have shown itself.
  await page.waitForTimeout(700);
  await expect(field).toHaveValue('a+b.*');
});

test.describe('a thousand recipes', () => {
  test.use({ start: 'crowded' });

  test('come page by page, each once, also when one fails on the way', async ({ page, local }) => {
    await enterAsGuest(page);
    await openTab(page);
    const pages: string[] = [];
    page.on('request', (request) => {
      const { pathname, searchParams } = new URL(request.url());
      // Keeps only the requests of this list, told from other searches by `role1`. A request is
      // noted when it is sent, so one that fails counts too.
      if (pathname.endsWith('/api/en/search') && searchParams.has('role1')) pages.push(searchParams.get('page')!);
    });
    await page.getByRole('button', { name: 'COMMUNITY RECIPES' }).click();
    await expect(page.getByRole('group').first()).toBeVisible();
    // Fails one request only. The first page is already there, so it hits the next one.
    local.command('fail /content/api/en/search 404 1');
    // The wheel scrolls what lies under the pointer, so the pointer has to be over the list.
    await page.mouse.move(200, 600);
    const retry = page.getByRole('button', { name: 'Try again' });
    while (!(await retry.isVisible())) await page.mouse.wheel(0, 600);
    await retry.click();
    await expect(retry).toBeHidden();
    while (pages.length < 6) await page.mouse.wheel(0, 600);
    // Page 0 came before the failure, page 1 failed and was asked for again, then 2, 3 and 4
    // followed. A page asked for twice or left out would break the row.
    expect(pages).toEqual(['0', '1', '1', '2', '3', '4']);
  });
});
