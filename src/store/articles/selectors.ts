/*
 * Hands out fields of the articles slice as stored, building nothing new, so results change only
 * with the state.
 */
import type { RootState } from '../rootReducer';

export const ArticlesSelector = {
  getArticleList: ({ articles }: RootState) => articles.articleList,
  getHeightCuratedBanner: ({ articles }: RootState) => articles.heightCuratedBanner,
  getIsNeedRefreshArticleList: ({ articles }: RootState) => articles.isNeedRefreshArticleList,
};
