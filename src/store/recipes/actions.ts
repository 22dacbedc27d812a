/*
 * Declares the actions through which screens, workers and the reducer of the recipes slice talk to
 * each other. Requests carry their parameters, often with callbacks, and are picked up by workers;
 * the success and change actions carry results into the reducer. Some answers go only to the
 * callback of the request and never reach the store, such as the recipe page and its related
 * recipes. Each creator also serves as the key by which reducers and workers recognise its action,
 * so the type texts must stay unique.
 */
import { createAction } from '@reduxjs/toolkit';

import type { ReviewRecord } from '@/foundation/records/content';
import type { AdBannerRecord } from '@/foundation/records/media';
import type { LoadingFlags } from '@/foundation/records/paging';
import type { RecipeCategory, RecipeItem } from '@/foundation/records/recipes';
import type { ProductVariant } from '@/foundation/records/shop';

import type * as payloads from './types';

// The recipes tab.
export const getFullRecipesRequest = createAction<payloads.LandingPayload | undefined>('GET_FULL_RECIPES_REQUEST');
export const getRecipesHomepageSuccess = createAction<unknown[]>('GET_RECIPES_HOMEPAGE_SUCCESS');
export const getRecipesCategoriesSuccess = createAction<RecipeCategory[] | undefined>('GET_RECIPES_CATEGORIES_SUCCESS');
/**
 * No payload clears the banners held so far, since the reducer stores whatever comes.
 */
export const getRecipesBannersAdSuccess = createAction<AdBannerRecord[] | undefined>('GET_RECIPES_BANNERS_AD_SUCCESS');
/**
 * The reducer keeps no more than the first six, and an empty list when there is no payload.
 */
export const getRecipesRecommendListSuccess = createAction<RecipeItem[] | undefined>(
  'GET_RECIPES_RECOMMEND_LIST_SUCCESS',
);
/**
 * Pages have to arrive in order: the reducer drops one that lies beyond the page after the last
 * one held.
 */
export const getMoreRecipesSuccess = createAction<payloads.RecipePagePayload>('GET_MORE_RECIPES_SUCCESS');
export const getFeaturedRecipesSuccess = createAction<RecipeItem[] | undefined>('GET_FEATURED_RECIPES_SUCCESS');
export const getCommunityRecipesSuccess = createAction<RecipeItem[]>('GET_COMMUNITY_RECIPES_SUCCESS');
export const getFeaturedCommunityRecipesSuccess = createAction<RecipeItem[]>('GET_FEATURED_COMMUNITY_RECIPES_SUCCESS');
export const getMoreRecipeListRequest = createAction<payloads.MoreRecipesPayload>('GET_MORE_RECIPE_LIST_REQUEST');
export const getRecipesLandingPageRecommended = createAction<{ items_per_page: number }>(
  'GET_RECIPE_LANDING_PAGE_RECOMMENDED',
);
/**
 * Sets a flag that even a reset of the cached data leaves as it is.
 */
export const changeRecipeListNeedUpdate = createAction<boolean>('RECIPE_LIST_NEED_UPDATE');
export const getRefreshRecipeListsAll = createAction('GET_REFRESH_RECIPE_LIST');
export const getAdBannerRequest = createAction<payloads.AdBannerPayload>('GET_AD_BANNER_REQUEST');

// Search, its history and its filter.
export const getHistoriesSearch = createAction<payloads.HistoryPayload>('GET_HISTORIES_RECIPES_SEARCH');
export const getHistoriesSearchSuccess = createAction<string[] | null>('GET_HISTORIES_RECIPES_SEARCH_SUCCESS');
/**
 * The reducer takes only the keyword from this; the list of past searches changes with
 * `getHistoriesSearchSuccess`.
 */
export const updateHistoriesSearch = createAction<payloads.KeywordPayload>('UPDATE_HISTORIES_RECIPES_SEARCH');
export const removeKeywordHistoriesToSearch = createAction<payloads.KeywordPayload>('REMOVE_KEYWORD_HISTORIES_SEARCH');
/**
 * Empties the results and raises the loading flag at once; `getRecipesSearchSuccess` lowers it
 * again.
 */
export const searchRequest = createAction<payloads.ResourceSearchParams>('SEARCH_REQUEST');
export const getRecipesSearchSuccess = createAction<RecipeItem[]>('GET_RECIPES_SEARCH_SUCCESS');
export const getFilterDataRecipeSuccess = createAction<payloads.FilterDataPayload>('GET_FILTER_DATA_RECIPE_SUCCESS');

// The recipe page.
export const getRecipeDetailRequest = createAction<payloads.RecipeDetailPayload>('GET_RECIPE_DETAIL_REQUEST');
export const getRecipesRelatedRequest = createAction<payloads.RelatedRecipesPayload>('GET_RECIPES_RELATED_REQUEST');
export const getRecipeTipAndTrickRequest = createAction<payloads.TipsPayload>('GET_RECIPE_TIP_AND_TRICK_REQUEST');
export const getRecipeTipAndTrickReplyRequest = createAction<payloads.TipRepliesPayload>(
  'GET_RECIPE_TIP_AND_TRICK_REPLY_REQUEST',
);
export const calculateServesRecipeRequest = createAction<payloads.ServesPayload>('CALCULATE_SERVES_RECIPE_REQUEST');
/**
 * Adds the product to those already put in the cart, unless one with the same `commerce_entity_id`
 * is held.
 */
export const updateProductRecipeDetail = createAction<ProductVariant>('UPDATE_PRODUCT_RECIPE_DETAIL');
export const likeRecipe = createAction<payloads.LikePayload>('LIKE_RECIPE');
export const unLikeRecipe = createAction<payloads.LikePayload>('UNLIKE_RECIPE');

// Saving and the cooked mark.
export const bookmarkedRecipeRequest = createAction<payloads.RecipeMarkPayload>('BOOKMARED_RECIPE_REQUEST');
export const unBookmarkRecipeRequest = createAction<payloads.RecipeMarkPayload>('UNBOOKMAR_RECIPE_REQUEST');
/**
 * Unlike `bookmarkedRecipeRequest`, this one needs only the recipe's id and leads to
 * `bookmarkRecipeChanged`, which updates the lists.
 */
export const addRecipeBookmarkRequest = createAction<payloads.RecipeBookmarkPayload>('ADD_RECIPE_BOOKMARK');
export const removeRecipeBookmarkRequest = createAction<payloads.RecipeBookmarkPayload>('REMOVE_RECIPE_BOOKMARK');
/**
 * Sent only after the service has accepted the change, so the lists never show a mark that was
 * refused.
 */
export const bookmarkRecipeChanged = createAction<payloads.BookmarkChange>('BOOKMARK_RECIPE_CHANGED');

// Reviews and reports.
export const getReviewRequest = createAction<payloads.ReviewsPayload>('GET_REVIEW_REQUEST');
export const getReviewRecipeSuccess = createAction<unknown>('GET_REVIEW_RECIPE_SUCCESS');
/**
 * Also clears the last problem, whichever flags it carries.
 */
export const recipeReviewsDataStateChanged = createAction<Partial<LoadingFlags> | undefined>(
  'RECIPE_REVIEWS_DATA_STATE_CHANGED',
);
export const recipeReviewsListUpdated = createAction<payloads.ReviewPage>('RECIPE_REVIEWS_LIST_UPDATED');
/**
 * Replaces the held review with the same `ex_entity_id`, so the payload has to be the whole
 * review, not just the changed fields.
 */
export const recipeReviewsItemUpdated = createAction<ReviewRecord>('RECIPE_REVIEWS_ITEM_UPDATED');
/** An empty text says that the member has seen the last problem. */
export const recipeReviewsHasProblem = createAction<string>('RECIPE_REVIEWS_HAS_PROBLEM');
export const recipeReviewsStartLoadList = createAction<payloads.ReviewQuery>('RECIPE_REVIEWS_START_LOAD_LIST');
/**
 * Also sent with page 0 after a new review has been posted, to fetch the list afresh.
 */
export const recipeReviewsLoadMore = createAction<payloads.ReviewQuery>('RECIPE_REVIEWS_LOAD_MORE');
export const recipeReviewsPostNew = createAction<payloads.NewReviewPayload>('RECIPE_REVIEWS_POST_NEW');
/**
 * Carries the whole review, because the worker works out the new like count from it.
 */
export const recipeReviewsLiekReview = createAction<ReviewRecord>('RECIPE_REVIEWS_LIKE_REVIEW');
export const recipeReviewsUnLiekReview = createAction<ReviewRecord>('RECIPE_REVIEWS_UNLIKE_REVIEW');
export const reportCommentRequest = createAction<payloads.ReportPayload>('REPORT_REVIEWS_COMMENT');
export const getReportOptionData = createAction<payloads.ReportOptionsPayload>('GET_REPORT_OPTION_DATA');
