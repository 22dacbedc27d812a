/*
 * Holds the recipes tab, the search, the products added from recipe pages and the reviews of a
 * recipe. Redux Toolkit runs the cases on an Immer draft, so they assign directly, while untouched
 * parts keep their identity; the persistor relies on that to see which saved paths have changed.
 * Paged lists go through `processListData`, which returns the new page data and the merged items.
 * A reset starts again from the initial state but keeps the categories, the homepage banner, the
 * filter data and the refresh flag.
 */
import { createReducer } from '@reduxjs/toolkit';

import { processListData, sameId } from '@/foundation/helpers/lists';

import { resetAllCachingData } from '../app/actions';
import { getRecipeHomeCarouselSuccess } from '../home/actions';
import { emptyPagedList, loadingFlags, replaceItem } from '../pagedList';
import { markSaved } from '../savedMark';
import * as actions from './actions';
import { listedRecipe } from './listedRecipe';
import type { RecipesState } from './types';

/**
 * A `currentPage` of -1 means that no page is held, which makes page 0 the next one. After a
 * reset, a late page 3 is dropped because 3 is more than -1 + 1, while page 0 is let in.
 */
const initialState: RecipesState = {
  recipesList: { moreRecipes: [] },
  recipesMore: { needLoadMore: true, currentPage: -1 },
  homepageBanner: [],
  historiesRecipesSearch: [],
  recipesSearch: [],
  dataFilterRecipe: [],
  produtAddedToCart: [],
  keywordSearch: '',
  loadingRecipesAll: false,
  dataFilterMapKey: undefined,
  recipeReview: { ...emptyPagedList, lstReview: [] },
  isLoadingRecipes: false,
  isNeedRefreshRecipeList: false,
  error: undefined,
};

const RECOMMENDED = 6;

export const recipesReducer = createReducer(initialState, (builder) =>
  builder
    // The recipes tab.
    .addCase(getRecipeHomeCarouselSuccess, (state, { payload }) => {
      // Without a payload the banners already shown stay.
      if (!payload) return;
      state.recipesList.topBanners = payload;
      state.isLoadingRecipes = false;
    })
    .addCase(actions.getRecipesBannersAdSuccess, (state, { payload }) => {
      state.recipesList.adBanners = payload;
      state.isLoadingRecipes = false;
    })
    .addCase(actions.getRecipesCategoriesSuccess, (state, { payload }) => {
      state.recipesList.categories = payload;
      state.isLoadingRecipes = false;
    })
    .addCase(actions.getRecipesRecommendListSuccess, (state, { payload }) => {
      // With eight recipes the first six stay; with no payload the list becomes empty rather than
      // undefined.
      state.recipesList.recommends = (payload ?? []).slice(0, RECOMMENDED);
      state.isLoadingRecipes = false;
    })
    .addCase(actions.getFeaturedRecipesSuccess, (state, { payload }) => {
      // Gives each recipe the plain fields that cards read, as is done for the pages of further
      // recipes below.
      state.recipesList.featured = (payload ?? []).map(listedRecipe);
      state.isLoadingRecipes = false;
    })
    .addCase(actions.getCommunityRecipesSuccess, (state, { payload }) => {
      state.recipesList.communityRecipes = payload;
    })
    .addCase(actions.getFeaturedCommunityRecipesSuccess, (state, { payload }) => {
      state.recipesList.featuredCommunityRecipes = payload;
    })
    .addCase(actions.getMoreRecipesSuccess, ({ recipesMore }, { payload }) => {
      // A page from before a refresh, which has begun the list anew.
      if ((payload.pager?.current_page ?? 0) > recipesMore.currentPage + 1) return;
      // The guard above takes a missing pager as page 0, so such an answer gets this far. If 20
      // recipes are then held of a total of 45, more can be loaded; at 45 of 45 the list is
      // complete.
      const [page, merged] = processListData(recipesMore.data, payload.data?.map(listedRecipe), payload.pager);
      recipesMore.data = merged;
      recipesMore.currentPage = page.currentPage;
      // Whatever the total says, nothing follows an empty page.
      recipesMore.needLoadMore = !!payload.data?.length && merged.length < page.total;
    })
    .addCase(actions.getRecipesHomepageSuccess, (state, { payload }) => {
      state.homepageBanner = payload;
    })
    .addCase(actions.changeRecipeListNeedUpdate, (state, { payload }) => {
      state.isNeedRefreshRecipeList = payload;
    })
    .addCase(actions.bookmarkRecipeChanged, ({ recipesList, recipesMore }, { payload }) => {
      // One recipe can stand in several lists at once, so all five are handed over. Those not
      // loaded yet may be undefined.
      const { featured, recommends, communityRecipes, featuredCommunityRecipes } = recipesList;
      markSaved([featured, recommends, communityRecipes, featuredCommunityRecipes, recipesMore.data], payload);
    })

    // Search, its history and its filter.
    .addCase(actions.updateHistoriesSearch, (state, { payload }) => {
      state.keywordSearch = payload.data;
    })
    .addCase(actions.getHistoriesSearchSuccess, (state, { payload }) => {
      state.historiesRecipesSearch = payload;
    })
    .addCase(actions.searchRequest, (state) => {
      // Null while the search runs, so that a screen can tell it from an empty list, which means
      // that nothing was found.
      state.recipesSearch = null;
      state.loadingRecipesAll = true;
    })
    .addCase(actions.getRecipesSearchSuccess, (state, { payload }) => {
      state.recipesSearch = payload;
      state.loadingRecipesAll = false;
    })
    .addCase(actions.getFilterDataRecipeSuccess, (state, { payload }) => {
      // The data and its key belong together and are set in one step. Both are among the saved
      // paths, so they survive a restart as a pair.
      state.dataFilterRecipe = payload.data;
      state.dataFilterMapKey = payload.map_key;
    })

    // The recipe page.
    .addCase(actions.updateProductRecipeDetail, ({ produtAddedToCart }, { payload }) => {
      // A product that is already held is left as it was, even when the new record differs in
      // other fields.
      const isHeld = produtAddedToCart.some((held) => sameId(held.commerce_entity_id, payload.commerce_entity_id));
      if (!isHeld) produtAddedToCart.push(payload);
    })
    .addCase(actions.recipeReviewsDataStateChanged, (state, { payload }) => {
      // Copies only the flags into the reviews, so the loaded list stays in place while more is
      // fetched.
      Object.assign(state.recipeReview, loadingFlags(payload));
      state.error = undefined;
    })
    .addCase(actions.recipeReviewsListUpdated, ({ recipeReview }, { payload }) => {
      // Turns the payload back into the field names of the service's pager, which
      // `processListData` expects.
      const pager = { current_page: payload.currentPage, items_per_page: payload.itemsPerPage, count: payload.total };
      const [page, lstReview] = processListData(recipeReview.lstReview, payload.lstReview, pager);
      // Page data and list are written together, so the page number always matches the reviews
      // held.
      Object.assign(recipeReview, page, { lstReview });
    })
    .addCase(actions.recipeReviewsItemUpdated, ({ recipeReview }, { payload }) => {
      // Matched by `ex_entity_id`, the same id that the workers use for likes.
      recipeReview.lstReview = replaceItem(recipeReview.lstReview, payload, 'ex_entity_id');
    })
    .addCase(actions.recipeReviewsHasProblem, (state, { payload }) => {
      // An empty text still leaves an error object, with an empty message. Only a change of the
      // loading flags or a reset makes `error` undefined.
      state.error = { type: 'RECIPE_REVIEW', errorMessage: payload };
    })

    .addCase(
      resetAllCachingData,
      ({ recipesList, homepageBanner, dataFilterRecipe, dataFilterMapKey, isNeedRefreshRecipeList }) => ({
        ...initialState,
        recipesList: { ...initialState.recipesList, categories: recipesList.categories },
        homepageBanner,
        dataFilterRecipe,
        dataFilterMapKey,
        isNeedRefreshRecipeList,
      }),
    ),
);
