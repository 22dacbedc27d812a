/*
 * Fills the recipes tab: the first load, the refresh of its lists, further pages, recommendations
 * and ad banners. The section loaders write their results into the store themselves, and on a
 * first load they run together, each in its own attempt, so that one failure does not hold back
 * the others. A refresh repeats just the loaders in LISTS. Recommendations go through an action of
 * their own, so both runs start them without waiting for the result.
 */
import { contentRequests } from '@/services/contentRequests';
import { recipeRequests } from '@/services/recipeRequests';

import { answer, attempt, whileLoading } from '../ask';
import { AuthSelector } from '../auth/selectors';
import { call, put, select, together, type Worker } from '../effects';
import { getRecipeHomeCarouselSuccess } from '../home/actions';
import { latest } from '../latest';
import * as actions from './actions';
import { RecipesSelector } from './selectors';
import type { LandingPayload, MoreRecipesPayload } from './types';

function* loadCategories(): Worker {
  const { results } = yield* call(recipeRequests.getRecipesCategory);
  yield* put(actions.getRecipesCategoriesSuccess(results));
}

/** The home screen usually brings it along. */
function* loadCarousel(): Worker {
  const { topBanners } = yield* select(RecipesSelector.getRecipesList);
  // Only a missing value leads to a request: an empty array is truthy and counts as loaded.
  if (!topBanners) yield* put(getRecipeHomeCarouselSuccess(yield* call(recipeRequests.getRecipeCarousel)));
}

function* loadFeatured(): Worker {
  const { results } = yield* call(recipeRequests.getFeatureRecipesRequest);
  yield* put(actions.getFeaturedRecipesSuccess(results));
}

function* loadChefRecipes(): Worker {
  const { results } = yield* call(recipeRequests.getChefRecipesRequest);
  yield* put(actions.getCommunityRecipesSuccess(results));
}

function* loadCommunityRecipes(): Worker {
  const { results } = yield* call(recipeRequests.getFeatureCommunityRecipesRequest);
  yield* put(actions.getFeaturedCommunityRecipesSuccess(results));
}

/** Gives the number of recipes that came. */
function* loadPage(page: number): Worker<number> {
  const { results, pager } = yield* call(recipeRequests.getMoreRecipes, page);
  yield* put(actions.getMoreRecipesSuccess({ data: results, pager }));
  return results.length;
}

/**
 * The loaders in LISTS are run without a page, so this one fixes it at 0.
 */
function* loadFirstPage(): Worker {
  yield* loadPage(0);
}

/** Without a page, the one after what is held. */
function* loadMoreRecipes({ page, callback }: MoreRecipesPayload): Worker {
  const { currentPage } = yield* select(RecipesSelector.getMoreRecipeData);
  // An explicit page 0 is kept, as ?? replaces only null and undefined. Before the first load
  // currentPage is -1, so -1 + 1 asks for page 0.
  yield* answer(callback, () => loadPage(page ?? currentPage + 1));
}

/** Guests get none. */
function* loadRecommended(itemsPerPage: number): Worker {
  const user = yield* select(AuthSelector.getUserInfo);
  // Without an access token no request is made, and page stays falsy.
  const page = user?.access_token && (yield* call(recipeRequests.getRecommendRecipeRequest, { itemsPerPage }));
  // An empty list is written for guests too, so recommendations held from an earlier user do not
  // stay on the screen.
  yield* put(actions.getRecipesRecommendListSuccess(page ? page.results : []));
}

/** What changes when recipes are saved or added. */
const LISTS = [loadFeatured, loadChefRecipes, loadCommunityRecipes, loadFirstPage];

function* loadTab(payload?: LandingPayload): Worker {
  yield* put(actions.getRecipesLandingPageRecommended({ items_per_page: 10 }));
  // An attempt ends with its problem or with something falsy, so outcomes has one entry per
  // loader, in the order of this array.
  const outcomes = yield* together([loadCategories, loadCarousel, ...LISTS].map(attempt));
  // When several sections fail, the caller hears of the first in array order: categories come
  // before the carousel, and the carousel before LISTS.
  const problem = outcomes.find(Boolean);
  // Called before the ad banner is asked for, so the caller neither waits for the banner nor hears
  // of its failure.
  payload?.callback?.(!problem, problem);
  yield* put(actions.getRecipesBannersAdSuccess(yield* call(contentRequests.getAdBanner, 'recipe_home')));
}

function* refreshTab(): Worker {
  // The flag goes down before the loading starts, so a change that raises it during the refresh is
  // not wiped out at the end.
  yield* put(actions.changeRecipeListNeedUpdate(false));
  yield* put(actions.getRecipesLandingPageRecommended({ items_per_page: 10 }));
  yield* whileLoading(() => together(LISTS.map(attempt)));
}

export const tabWorkers = [
  latest(actions.getFullRecipesRequest, loadTab),
  latest(actions.getRefreshRecipeListsAll, refreshTab),
  latest(actions.getMoreRecipeListRequest, loadMoreRecipes),
  latest(actions.getRecipesLandingPageRecommended, ({ items_per_page }) =>
    attempt(() => loadRecommended(items_per_page)),
  ),
  latest(
    actions.getAdBannerRequest,
    ({ type, callback }) => answer(callback, () => contentRequests.getAdBanner(type)),
    ({ type }) => type,
  ),
];
