/*
 * Runs resource searches and keeps the search histories of recipes and articles. A search goes to
 * the caller's callback when one is given, and into the store otherwise. Reading a history, adding
 * a keyword and removing one share a single path: the helper answers with a list or null, and that
 * goes into the store as the history to show.
 */
import { AppConstants } from '@/foundation/constants/AppConstants';
import { searchHistory } from '@/foundation/helpers/searchHistory';
import type { ListedRecipe, RecipeItem } from '@/foundation/records/recipes';
import type { Query } from '@/services/http/addresses';
import { recipeRequests } from '@/services/recipeRequests';

import { answer, attempt } from '../ask';
import { call, put, type Worker } from '../effects';
import { latest } from '../latest';
import * as actions from './actions';
import { listedRecipe } from './listedRecipe';
import type { HistoryPayload, ResourceSearchParams } from './types';

/**
 * A missing flag counts as false, so a payload without isArticles means the recipe history.
 */
const keyOf = ({ isArticles }: HistoryPayload) =>
  isArticles ? AppConstants.ARTICLES_SEARCH_HISTORIES_KEY : AppConstants.RECIPES_SEARCH_HISTORIES_KEY;

/** Reads or changes a history and shows what it holds then. */
const showHistory = (ask: () => Promise<string[] | null>) =>
  attempt(function* () {
    yield* put(actions.getHistoriesSearchSuccess(yield* call(ask)));
  });

/**
 * The callback is taken out before the rest becomes the query. The type falls back to 'recipe'
 * only when it is undefined.
 */
const find = async ({ callback, type = 'recipe', ...query }: ResourceSearchParams) => {
  const { results } = await recipeRequests.searchRecipes(type, query as Query);
  return results;
};

/**
 * The spread comes last, so a recipe's own total_comment wins: with 3 there and a vote_count of 7,
 * listedRecipe gets 3.
 */
const withVotes = (recipe: RecipeItem): ListedRecipe =>
  listedRecipe({ total_comment: recipe.field_five_start_rating?.vote_count, ...recipe } as RecipeItem);

function* search(params: ResourceSearchParams): Worker {
  // Recipes for a callback pass through withVotes first; the store gets the results just as find
  // returns them.
  if (params.callback) yield* answer(params.callback, async () => (await find(params)).map(withVotes));
  else yield* put(actions.getRecipesSearchSuccess(yield* call(find, params)));
}

export const searchWorkers = [
  latest(actions.searchRequest, (params) => attempt(() => search(params))),
  latest(actions.getHistoriesSearch, (which) => showHistory(() => searchHistory.read(keyOf(which)))),
  latest(actions.updateHistoriesSearch, (word) => showHistory(() => searchHistory.add(keyOf(word), word.data))),
  latest(actions.removeKeywordHistoriesToSearch, (word) =>
    showHistory(() => searchHistory.remove(keyOf(word), word.data)),
  ),
];
