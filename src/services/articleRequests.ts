/*
 * Reads articles, their categories and their comments from the content service, and reports a
 * reading to the identity service. Each function sends one request and passes the body to a reader
 * from `answers`, so a body of another shape rejects instead of reaching the caller. Paged
 * requests turn their `PageRequest` into query fields with `pageQuery`.
 */
import type { ArticleCategoryTerm, ArticleDetail, ArticleItem } from '@/foundation/records/articles';
import type { ResourceComment } from '@/foundation/records/comments';
import type { EntityId } from '@/foundation/records/paging';

import { toDone, toFirst, toList, toPage } from './answers';
import { ApiEndPoint } from './ApiEndPoint';
import { CmsApi, IndentifyApi } from './clients';
import { pathOf } from './http/addresses';
import { type PageRequest, pageQuery } from './pageQuery';

/** What the members read. */
export const articleRequests = {
  // The body has to be a bare list here; a page with `results` would reject.
  getArticleCategory: () => CmsApi.get(ApiEndPoint.getArticleCategory).then(toList<ArticleCategoryTerm>),
  getArticleCurated: () => CmsApi.get(ApiEndPoint.getArticleCurated).then(toList<ArticleItem>),
  // The body has to be a record here, and missing `results` become an empty list.
  getArticleTrending: (page?: PageRequest) =>
    CmsApi.get(ApiEndPoint.getArticleTrending, pageQuery(page)).then(toPage<ArticleItem>),
  getRecommendArticleRequest: (page?: PageRequest) =>
    CmsApi.get(ApiEndPoint.getArticleRecommandUser, pageQuery(page)).then(toPage<ArticleItem>),
  getGuestRecommendArticleRequest: (page?: PageRequest) =>
    CmsApi.get(ApiEndPoint.getArticleRecommandGuest, pageQuery(page)).then(toPage<ArticleItem>),

  // `toFirst` unwraps the list, so the caller gets one record; an empty list rejects.
  getArticleDetail: (id: EntityId) =>
    CmsApi.get(pathOf(ApiEndPoint.getArticleDetail, { id })).then(toFirst<ArticleDetail>),
  getArticleComments: (id: EntityId, page?: PageRequest) =>
    CmsApi.get(pathOf(ApiEndPoint.getArticleComments, { id }), pageQuery(page)).then(toPage<ResourceComment>),
  // The `{id}` of this path is the parent comment's, not the article's.
  getRepliesComment: (commentId: EntityId, page?: PageRequest) =>
    CmsApi.get(pathOf(ApiEndPoint.getRepliesComment, { id: commentId }), pageQuery(page)).then(toPage<ResourceComment>),

  /** A member's reading counts towards the points. */
  addArticleViewCountRequest: (articleId: EntityId) =>
    IndentifyApi.post(ApiEndPoint.addResourceViewCount, { entity_type: 'article', entity_id: articleId }).then(toDone),
};
