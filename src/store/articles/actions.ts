/*
 * Defines the actions of the articles tab and the article page. Requests carry what a worker
 * needs, often with the callback that takes the answer to the screen, while success actions bring
 * data for the articles reducer to store. Bookmark changes come as an action of their own, so that
 * lists already on show can be corrected without loading them again.
 */
import { createAction } from '@reduxjs/toolkit';

import type { ArticleCategoryTerm, ArticleItem } from '@/foundation/records/articles';
import type { AdBannerRecord } from '@/foundation/records/media';
import type { PollRecord } from '@/foundation/records/polls';

import type { BookmarkChange } from '../recipes/types';
import type * as payloads from './types';

// The articles tab.
/** One of the open polls is drawn by lot here, since a reducer has to give the same answer each time. */
export const getFullArticlesRequest = createAction('GET_FULL_ARTICLES_REQUEST', (polls?: PollRecord[]) => ({
  payload: polls ?? [],
  meta: { lot: Math.random() },
}));
export const getArticlesTrendingRequest = createAction<{ isRecipeList?: boolean }>('GET_ARTICLES_TRENDING_REQUEST');
/**
 * The articles reducer stores this payload under `trending`, and an undefined one as an empty
 * list. `getArticlesTrendingListSuccess` has a type of its own and leaves that section alone.
 */
export const getArticlesTrendingSuccess = createAction<ArticleItem[] | undefined>('GET_ARTICLES_TRENDING_SUCCESS');
export const getArticlesTrendingListSuccess = createAction<ArticleItem[] | undefined>(
  'GET_ARTICLES_TRENDING_LIST_SUCCESS',
);
/**
 * An undefined payload takes away the banner held so far.
 */
export const getArticlesBannerSuccess = createAction<AdBannerRecord | undefined>('GET_ARTICLES_ADBANNER_SUCCESS');
/**
 * Items and banner height travel together, so the store never holds new items with the old height.
 */
export const getArticlesCuratedSuccess = createAction<payloads.CuratedPayload>('GET_ARTICLES_CURATED_SUCCESS');
/**
 * An empty list is ignored by the reducer, which keeps the tiles it has.
 */
export const getArticlesCategoriesSuccess = createAction<ArticleCategoryTerm[]>('GET_ARTICLES_CATEGORIES_SUCCESS');
export const getArticlesServeySuccess = createAction<unknown>('GET_ARTICLES_SURVEY_SUCCESS');
/**
 * Carries one page and its pager. The reducer combines it with the pages already held, so it isn't
 * a full replacement.
 */
export const getArticlesMoreSuccess = createAction<payloads.ArticlePagePayload>('GET_ARTICLES_MORE_SUCCESS');
export const getArticlesLandingPageRecommended = createAction<object>('GET_ARTICLE_LANDING_PAGE_RECOMMENDED');
export const getArticlesRecommendListSuccess = createAction<ArticleItem[] | undefined>(
  'GET_ARTICLES_RECOMMANDED_LIST_SUCCESS',
);
/**
 * The callback is optional and sits in the payload; the results have no section in the articles
 * state.
 */
export const searchArticleRequest = createAction<payloads.ArticleSearchPayload>('SEARCH_ARTICLES_REQUEST');
export const submitSurveyRequest = createAction<payloads.SurveyPayload>('SUBMIT_SURVEY_REQUEST');
export const changeArticleListNeedUpdate = createAction<boolean>('ARTICLE_LIST_NEED_UPDATE');
export const getRefreshArticleListsAll = createAction('GET_REFRESH_ARTICLE_LIST');

// The article page.
export const getArticleDetailRequest = createAction<payloads.ArticleDetailPayload>('GET_ARTICLE_DETAIL_REQUEST');
export const getArticleCommentsRequest = createAction<payloads.ArticleCommentsPayload>('GET_ARTICLE_COMMENTS_REQUEST');
/**
 * Its callback takes just the replies, with neither a pager nor a reason for failure, unlike the
 * one for article comments.
 */
export const getRepliesCommentRequest = createAction<payloads.CommentRepliesPayload>('GET_REPLIES_COMMENT_REQUEST');
export const addArticleBookmarkRequest = createAction<payloads.ArticleBookmarkPayload>('ADD_ARTICLE_BOOKMARK');
export const removeArticleBookmarkRequest = createAction<payloads.ArticleBookmarkPayload>('REMOVE_ARTICLE_BOOKMARK');
/**
 * Shares its payload type with recipes. One dispatch updates the article in each list of the tab
 * that may hold it.
 */
export const bookmarkArticleChanged = createAction<BookmarkChange>('BOOKMARK_ARTICLE_CHANGED');
