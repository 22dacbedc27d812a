/*
 * Reads the article folders, uploads and last problem out of the store's `myArticle` slice.
 */
import type { RootState } from '../rootReducer';

export const MyArticleSelector = {
  getMyArticleFolders: ({ myArticle }: RootState) => myArticle.articleFolders,
  getMyUploadedArticles: ({ myArticle }: RootState) => myArticle.uploadedArticle,
  getMyArticlePorblem: ({ myArticle }: RootState) => myArticle.error,
};
