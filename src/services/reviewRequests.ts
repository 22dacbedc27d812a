/*
 * Reads and sends ratings with their reviews through `CmsApi`. Pictures go first: `uploadFile`
 * gives an id for each, and those ids go into `files` of the review that `sendReview` posts.
 */
import type { ReportOption, ReviewRecord } from '@/foundation/records/content';
import type { EntityId } from '@/foundation/records/paging';

import { toDone, toFileId, toList, toPage } from './answers';
import { ApiEndPoint } from './ApiEndPoint';
import { CmsApi } from './clients';
import type { Query } from './http/addresses';
import type { UploadItem } from './http/createClient';

interface NewReview {
  /** 1 to 5 stars. */
  vote: number;
  content: string;
  /** Ids of uploaded files. */
  files: EntityId[];
}

/** Ratings with reviews, of recipes and of products. */
export const reviewRequests = {
  // `type` and `pid` stand after the caller's query, so a query cannot replace them.
  getReviews: (type: 'recipe' | 'product', query: Query) =>
    CmsApi.get(ApiEndPoint.ratingReview, { ...query, type, pid: 0 }).then(toPage<ReviewRecord>),
  // The type asks for a recipe's or a product's id next to the review, since nothing else in the
  // body says what is being rated.
  sendReview: (review: NewReview & ({ recipe_id: EntityId } | { product_id: EntityId })) =>
    CmsApi.post(ApiEndPoint.ratingReview, { ...review, parent_id: 0 }).then(toDone),
  uploadFile: (file: UploadItem) => CmsApi.uploadMedia(ApiEndPoint.uploadRecipeReviewImage, file).then(toFileId),
  /** The reasons that the report dialog offers. */
  getReportOption: () => CmsApi.get(ApiEndPoint.getReportOption).then(toList<ReportOption>),
};
