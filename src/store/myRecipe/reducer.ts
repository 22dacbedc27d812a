/*
 * Keeps the recipe folders, the uploaded recipes and one last problem for both. Worker results
 * come in as actions: folders are replaced whole, while uploads are merged page by page. Resetting
 * the cached data brings back the initial state, which drops lists, flags and problem together.
 */
import { createReducer } from '@reduxjs/toolkit';

import { processListData } from '@/foundation/helpers/lists';

import { resetAllCachingData } from '../app/actions';
import { emptyPagedList, loadingFlags, problemOf, replaceItem } from '../pagedList';
import * as actions from './actions';
import type { MyRecipeState } from './types';

/**
 * This same object is returned on a reset, which is possible because the cases change an Immer
 * draft and not the object itself.
 */
const initialState: MyRecipeState = {
  recipeFolders: { ...loadingFlags(), lstFolders: [] },
  uploadedRecipes: { ...emptyPagedList, lstUploadedRecipes: [] },
  error: undefined,
};

export const myRecipesReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.recipeFoldersDataStateChanged, ({ recipeFolders }, { payload }) => {
      // Just these two flags are copied, so the folders' isLoadingMore stays at its initial false.
      const { isFirstLoading, isUpdating } = loadingFlags(payload);
      Object.assign(recipeFolders, { isFirstLoading, isUpdating });
    })
    .addCase(actions.recipeFolderListUpdated, ({ recipeFolders }, { payload }) => {
      recipeFolders.lstFolders = payload;
    })
    .addCase(actions.recipeFolderItemUpdated, ({ recipeFolders }, { payload }) => {
      recipeFolders.lstFolders = replaceItem(recipeFolders.lstFolders, payload, 'collection_id');
    })
    .addCase(actions.recipeFolderHasProblem, (state, { payload }) => {
      state.error = problemOf('RECIPE_FOLDER', payload);
    })
    .addCase(actions.myUploadedRecipeStateChanged, ({ uploadedRecipes }, { payload }) => {
      // Uploads are paged, so all three flags are taken over; { isLoadingMore: true } sets the
      // other two to false.
      Object.assign(uploadedRecipes, loadingFlags(payload));
    })
    .addCase(actions.myUploadedRecipeListUpdated, ({ uploadedRecipes }, { payload }) => {
      const [page, lstUploadedRecipes] = processListData(
        uploadedRecipes.lstUploadedRecipes,
        payload?.results,
        payload?.pager,
      );
      // The page fields and the merged list are written together, so that the paging position and
      // the entries don't drift apart.
      Object.assign(uploadedRecipes, page, { lstUploadedRecipes });
    })
    .addCase(actions.myUploadedRecipeItemUpdated, ({ uploadedRecipes }, { payload }) => {
      uploadedRecipes.lstUploadedRecipes = replaceItem(uploadedRecipes.lstUploadedRecipes, payload, 'entity_id');
    })
    .addCase(actions.myUploadedRecipeHasProblem, (state, { payload }) => {
      state.error = problemOf('MY_UPLOADED_RECIPES', payload);
    })
    .addCase(resetAllCachingData, () => initialState),
);
