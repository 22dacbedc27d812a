import { createReducer } from '@reduxjs/toolkit';

import { processListData } from '@/foundation/helpers/lists';

import { resetAllCachingData } from '../app/actions';
import { emptyPagedList, loadingFlags, replaceItem } from '../pagedList';
import * as actions from './actions';
import type { MyRecipeState } from './types';

const initialState: MyRecipeState = {
  recipeFolders: { ...loadingFlags(), lstFolders: [] },
  uploadedRecipes: { ...emptyPagedList, lstUploadedRecipes: [] },
  error: undefined,
};

export const myRecipesReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.recipeFoldersDataStateChanged, (state, { payload }) => {
      const { isFirstLoading, isUpdating } = loadingFlags(payload);
      Object.assign(state.recipeFolders, { isFirstLoading, isUpdating });
      state.error = undefined;
    })
    .addCase(actions.recipeFolderListUpdated, ({ recipeFolders }, { payload }) => {
      recipeFolders.lstFolders = payload;
    })
    .addCase(actions.recipeFolderItemUpdated, ({ recipeFolders }, { payload }) => {
      recipeFolders.lstFolders = replaceItem(recipeFolders.lstFolders, payload, 'collection_id');
    })
    .addCase(actions.recipeFolderHasProblem, (state, { payload }) => {
      state.error = { type: 'RECIPE_FOLDER', errorMessage: payload };
    })
    .addCase(actions.myUploadedRecipeStateChanged, ({ uploadedRecipes }, { payload }) => {
      Object.assign(uploadedRecipes, loadingFlags(payload));
    })
    .addCase(actions.myUploadedRecipeListUpdated, ({ uploadedRecipes }, { payload }) => {
      const [page, lstUploadedRecipes] = processListData(
        uploadedRecipes.lstUploadedRecipes,
        payload?.results,
        payload?.pager,
      );
      Object.assign(uploadedRecipes, page, { lstUploadedRecipes });
    })
    .addCase(actions.myUploadedRecipeItemUpdated, ({ uploadedRecipes }, { payload }) => {
      uploadedRecipes.lstUploadedRecipes = replaceItem(uploadedRecipes.lstUploadedRecipes, payload, 'entity_id');
    })
    .addCase(actions.myUploadedRecipeHasProblem, (state, { payload }) => {
      state.error = { type: 'MY_UPLOADED_RECIPES', errorMessage: payload };
    })
    .addCase(resetAllCachingData, () => initialState),
);
