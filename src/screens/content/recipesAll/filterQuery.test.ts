/*
 * Pins down how filter choices become search fields and which groups each kind of list offers. Two
 * small builders make groups with chosen terms, and the owner group comes from the real helper.
 * The expectations therefore depend on that helper's labels and roles as well.
 */
import { CommunityRecipeHelper } from '@/foundation/helpers/CommunityRecipeHelper';
import type { RecipeFilterGroup } from '@/foundation/records/recipes';

import { filterQuery, offeredGroups } from './filterQuery';

const group = (bundle: string, ...chosen: string[]): RecipeFilterGroup => ({
  bundle,
  label: bundle,
  item: ['1', '2', '3'].map((tid) => ({ tid, label: tid, selected: chosen.includes(tid) })),
});
/**
 * Marks by label because the ids are the helper's own; a renamed label would leave its term
 * unmarked here.
 */
const owners = (...chosen: string[]): RecipeFilterGroup => {
  const all = CommunityRecipeHelper.declareRecipeOwnerFilterOption();
  return { ...all, item: all.item?.map((term) => ({ ...term, selected: chosen.includes(term.label) })) };
};

test('chosen terms become fields of the search', () => {
  const fields = { mealtime: 'field_mealtime' };
  // The index counts chosen terms, not their places: term 3 gets index 1. The group without a
  // known field adds nothing.
  expect(filterQuery([group('mealtime', '1', '3'), group('unknown', '2')], fields)).toEqual({
    'field_mealtime[0]': '1',
    'field_mealtime[1]': '3',
  });
  expect(filterQuery([group('field_article_category', '2')], {})).toEqual({ 'field_article_category[0]': '2' });
  expect(filterQuery([owners('TAV', 'Celebrity Specials')], fields)).toEqual({ role1: 'tav', role2: 'chef' });
  // Choosing all three of these owners narrows nothing down, so no role is sent.
  expect(filterQuery([owners('TAV', 'Community', 'Celebrity Specials')], fields)).toEqual({});
});

test('each list offers the groups that narrow it down', () => {
  const groups = [group('mealtime'), group('cuisine')];
  const offered = (...args: Parameters<typeof offeredGroups>) => offeredGroups(...args).map(({ bundle }) => bundle);
  const categories = [{ entity_id: 7, title: 'Kitchen tips' }];
  expect(offered({ isRecipesMore: true }, groups, [])).toEqual(['mealtime', 'cuisine', 'recipe_owner']);
  expect(offered({ req: { type: 'recipe', role1: 'chef' } }, groups, [])).toEqual(['mealtime', 'cuisine']);
  expect(offered({ req: { type: 'recipe', cat_filter_mapping: 'cuisine' } }, groups, [])).toEqual(['cuisine']);
  // A mapping that fits no group gives no filter, unlike a missing mapping, which keeps the
  // groups.
  expect(offered({ req: { type: 'recipe', cat_filter_mapping: 'none' } }, groups, [])).toEqual([]);
  expect(offered({ isArticles: true }, groups, categories)).toEqual(['field_article_category']);
  expect(offered({ isArticles: true }, groups, [])).toEqual([]);
});
