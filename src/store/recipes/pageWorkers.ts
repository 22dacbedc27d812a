/*
 * Serves the requests of the recipe page: its detail, related recipes, tips, servings, marks and
 * likes. Each worker takes the payload of one action, calls the service and reports through the
 * callbacks in that payload. Little of this goes through the store; only a bookmark sends a
 * further action, so that lists elsewhere follow. Setting and clearing share one function each for
 * marks, bookmarks and likes, which is given `setFlag` or `clearFlag` when the workers are listed.
 */
import { contentRequests } from '@/services/contentRequests';
import { clearFlag, setFlag } from '@/services/flagRequests';
import type { Query } from '@/services/http/addresses';
import { myRecipeRequests } from '@/services/myContentRequests';
import { recipeRequests } from '@/services/recipeRequests';

import { answer, split, whileLoading } from '../ask';
import { call, put, type Worker } from '../effects';
import { latest } from '../latest';
import * as actions from './actions';
import type {
  LikePayload,
  RecipeBookmarkPayload,
  RecipeDetailPayload,
  RecipeMarkPayload,
  ServesPayload,
} from './types';

/**
 * Without a page, the callback gets undefined for its first three arguments and the reason as the
 * fourth.
 */
const loadPage = ({ recipeId, isMyUploadedResource, callback }: RecipeDetailPayload) =>
  answer(
    (page, reason) => callback(page?.detail, page?.adBanners, page ? [] : undefined, reason),
    async () => {
      // The member's own uploads are read through a request of their own.
      const getDetail = isMyUploadedResource ? myRecipeRequests.getDetail : recipeRequests.getRecipeDetail;
      // Both requests run side by side. If either fails, neither result is handed on.
      const [detail, adBanners] = await Promise.all([
        getDetail(recipeId),
        contentRequests.getAdBanner('recipe_detail'),
      ]);
      return { detail, adBanners };
    },
  );

/** Sets or clears the saved or the cooked mark, and answers with the recipe as it is then. */
const mark =
  (change: typeof setFlag, is_saved: string) =>
  ({ recipe, type, callback }: RecipeMarkPayload) =>
    answer(callback, async () => {
      const isCooked = type === 'cooked';
      // Awaited before the new recipe is built, so a refused change never comes back as a marked
      // recipe.
      await change(isCooked ? 'recipe_cooked' : 'content_save', recipe.entity_id);
      // The mark is kept as the text 'True' or 'False', not as a boolean. Copies are returned, so
      // the recipe in the payload stays unchanged.
      return isCooked ? { ...recipe } : { ...recipe, content_saved: { ...recipe.content_saved, is_saved } };
    });

/** Saves into no particular folder, or takes it out again, and tells every list that holds the recipe. */
const bookmark =
  (change: typeof setFlag, isSaved: boolean) =>
  ({ recipeItemId, ...callbacks }: RecipeBookmarkPayload) =>
    answer(split(callbacks, isSaved), function* (): Worker {
      yield* call(change, 'content_save', recipeItemId, { collection_id: 1 });
      // Reached only when the call has succeeded; after a failure the lists keep their old mark.
      yield* put(actions.bookmarkRecipeChanged({ changedItemId: recipeItemId, isSaved }));
    });

/**
 * Sends no action afterwards: the caller learns the result from its callbacks and has to update
 * its own view.
 */
const like =
  (change: typeof setFlag) =>
  ({ entity_id, ...callbacks }: LikePayload) =>
    answer(split(callbacks, true), () => change('content_like', entity_id));

const scale = ({ recipe_id, number_of_serving, callback }: ServesPayload) =>
  answer(callback, () => whileLoading(() => recipeRequests.calculateServes(recipe_id, number_of_serving)));

/**
 * The type is part of the key, so two kinds of mark on one recipe count as separate requests:
 * cooked on recipe 12 gives 'cooked 12'.
 */
const idOfMarked = ({ recipe, type }: RecipeMarkPayload) => `${type} ${recipe.entity_id}`;

/**
 * Where a third argument is given, it draws from the payload the id of the item that the request
 * is about.
 */
export const pageWorkers = [
  latest(actions.getRecipeDetailRequest, loadPage, ({ recipeId }) => recipeId),
  latest(
    actions.getRecipesRelatedRequest,
    ({ recipe_id, callback }) =>
      answer(callback, async () => (await recipeRequests.getRecipesRelated(recipe_id)).results),
    ({ recipe_id }) => recipe_id,
  ),
  latest(
    actions.getRecipeTipAndTrickRequest,
    ({ recipe_id, page, items_per_page: itemsPerPage, callback }) =>
      answer(callback, () => recipeRequests.getRecipeTipTrick(recipe_id, { page, itemsPerPage })),
    ({ recipe_id }) => recipe_id,
  ),
  latest(
    actions.getRecipeTipAndTrickReplyRequest,
    ({ id, callback, ...query }) =>
      answer(callback, async () => (await recipeRequests.getRepliesTip(id, query as Query)).results),
    ({ id }) => id,
  ),
  latest(actions.calculateServesRecipeRequest, scale),

  latest(actions.bookmarkedRecipeRequest, mark(setFlag, 'True'), idOfMarked),
  latest(actions.unBookmarkRecipeRequest, mark(clearFlag, 'False'), idOfMarked),
  latest(actions.addRecipeBookmarkRequest, bookmark(setFlag, true), ({ recipeItemId }) => recipeItemId),
  latest(actions.removeRecipeBookmarkRequest, bookmark(clearFlag, false), ({ recipeItemId }) => recipeItemId),
  latest(actions.likeRecipe, like(setFlag), ({ entity_id }) => entity_id),
  latest(actions.unLikeRecipe, like(clearFlag), ({ entity_id }) => entity_id),
];
