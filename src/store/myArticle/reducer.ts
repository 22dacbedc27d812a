/*
 * Holds the article folders, the uploaded articles and the last problem of either. Results arrive
 * from the workers through the actions, and each case writes its own part of an Immer draft. Both
 * parts share the one `error` field, so a later problem replaces an earlier one, and its type
 * tells which part it came from.
 */
import { createReducer } from '@reduxjs/toolkit';

import { processListData } from '@/foundation/helpers/lists';

import { resetAllCachingData } from '../app/actions';
import { emptyPagedList, loadingFlags, problemOf, replaceItem } from '../pagedList';
import * as actions from './actions';
import type { MyArticleState } from './types';

const initialState: MyArticleState = {
  articleFolders: { ...loadingFlags(), lstFolders: [] },
  uploadedArticle: { ...emptyPagedList, lstUploadedArticles: [] },
  error: undefined,
};

export const myArticlesReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.articleFoldersDataStateChanged, ({ articleFolders }, { payload }) => {
      // loadingFlags fills in what the payload lacks, so { isUpdating: true } also turns
      // isFirstLoading off. isLoadingMore is left out, as folders are loaded in one piece.
      const { isFirstLoading, isUpdating } = loadingFlags(payload);
      Object.assign(articleFolders, { isFirstLoading, isUpdating });
    })
    .addCase(actions.articleFolderListUpdated, ({ articleFolders }, { payload }) => {
      articleFolders.lstFolders = payload;
    })
    .addCase(actions.articleFolderItemUpdated, ({ articleFolders }, { payload }) => {
      // Without a folder of that id the list keeps its entries unchanged.
      articleFolders.lstFolders = replaceItem(articleFolders.lstFolders, payload, 'collection_id');
    })
    .addCase(actions.articleFolderHasProblem, (state, { payload }) => {
      state.error = problemOf('ARTICLE_FOLDER', payload);
    })
    .addCase(actions.myUploadedArticleStateChanged, ({ uploadedArticle }, { payload }) => {
      Object.assign(uploadedArticle, loadingFlags(payload));
    })
    .addCase(actions.myUploadedArticleListUpdated, ({ uploadedArticle }, { payload }) => {
      // The held list goes in along with the new results and pager, so that one action serves both
      // the first load and further pages.
      const [page, lstUploadedArticles] = processListData(
        uploadedArticle.lstUploadedArticles,
        payload?.results,
        payload?.pager,
      );
      Object.assign(uploadedArticle, page, { lstUploadedArticles });
    })
    .addCase(actions.myUploadedArticleItemUpdated, ({ uploadedArticle }, { payload }) => {
      uploadedArticle.lstUploadedArticles = replaceItem(uploadedArticle.lstUploadedArticles, payload, 'entity_id');
    })
    .addCase(actions.myUploadedArticleHasProblem, (state, { payload }) => {
      state.error = problemOf('MY_UPLOADED_ARTICLES', payload);
    })
    .addCase(resetAllCachingData, () => initialState),
);
