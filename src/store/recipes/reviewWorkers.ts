/*
 * Loads, posts, likes and reports the reviews of a recipe. List loads, new reviews and likes
 * report through the store: results go to the reducer as list or item updates, and a failure
 * becomes a problem text there. The remaining reads answer through the callback of their request
 * instead. A new review ends by asking for page 0, which takes the same path as loading more.
 */
import { getRefusalReason } from '@/foundation/helpers/errors';
import type { ReviewRecord } from '@/foundation/records/content';
import { clearFlag, setFlag } from '@/services/flagRequests';
import type { Query } from '@/services/http/addresses';
import { reviewRequests } from '@/services/reviewRequests';

import { answer, attempt } from '../ask';
import { call, put, select, type Worker } from '../effects';
import { latest } from '../latest';
import { loadList } from '../loadList';
import * as actions from './actions';
import { RecipesSelector } from './selectors';
import type { NewReviewPayload, ReportPayload, ReviewQuery } from './types';

/**
 * The two actions that `loadList` is given for this list: one for its loading flags, one for its
 * problem text.
 */
const list = { stateChanged: actions.recipeReviewsDataStateChanged, hasProblem: actions.recipeReviewsHasProblem };

const load = (flag: 'isFirstLoading' | 'isLoadingMore') => (query: ReviewQuery) =>
  loadList(flag, list, function* () {
    // An answer without a pager leaves the three page fields undefined instead of throwing.
    const { results, pager = {} } = yield* call(reviewRequests.getReviews, 'recipe' as const, query as Query);
    const { current_page: currentPage, count: total, items_per_page: itemsPerPage } = pager;
    yield* put(actions.recipeReviewsListUpdated({ currentPage, total, itemsPerPage, lstReview: results }));
  });

/** The fresh first page takes the place of the review that the screen shows meanwhile. */
function* post({ data: { images, ...review }, onSucceeded }: NewReviewPayload): Worker {
  try {
    yield* call(reviewRequests.sendReview, { ...review, files: images });
  } catch (error) {
    // After a refusal the function ends here: `onSucceeded` isn't called and the list isn't loaded
    // again.
    yield* put(actions.recipeReviewsHasProblem(getRefusalReason(error)));
    return;
  }
  onSucceeded?.();
  // Reloads with the page size the list already uses, or 20 when none is known or it is 0.
  const { itemsPerPage } = yield* select(RecipesSelector.getRecipeReviews);
  yield* put(
    actions.recipeReviewsLoadMore({ entity_id: review.recipe_id, items_per_page: itemsPerPage || 20, page: 0 }),
  );
}

/** The service says so when the mark is already as the member wants it. */
const ALREADY = ['The user has already flagged the entity with the flag.', 'The entity is not flagged by the user.'];

const like = (change: typeof setFlag, flagged: 0 | 1) =>
  function* (review: ReviewRecord): Worker {
    try {
      yield* call(change, 'like_review', review.ex_entity_id);
      // Worked out here rather than read from the service: liking a review with a count of 4 gives
      // 5, and taking the like back from 5 gives 4. `Number` also accepts a count sent as text.
      const count = Number(review.entity_flag_like?.count ?? 0) + (flagged ? 1 : -1);
      yield* put(actions.recipeReviewsItemUpdated({ ...review, entity_flag_like: { count, flagged } }));
    } catch (error) {
      const reason = getRefusalReason(error);
      // A mark that already stands as wanted is no problem to report; the review in the list then
      // stays as it is.
      if (!ALREADY.includes(reason)) yield* put(actions.recipeReviewsHasProblem(reason));
    }
  };

/**
 * Only the type 'comment' is reported as a comment; any other type counts as a review.
 */
const report = ({ type, entity_id, field_flag_report_reason }: ReportPayload) =>
  attempt(() =>
    call(setFlag, type === 'comment' ? 'report_comment' : 'report_review', entity_id, { field_flag_report_reason }),
  );

/**
 * Keys the likes by review, so liking one review is kept apart from liking another.
 */
const idOf = ({ ex_entity_id }: ReviewRecord) => ex_entity_id;

export const reviewWorkers = [
  latest(actions.recipeReviewsStartLoadList, load('isFirstLoading')),
  latest(actions.recipeReviewsLoadMore, load('isLoadingMore')),
  latest(actions.recipeReviewsPostNew, post),
  latest(actions.recipeReviewsLiekReview, like(setFlag, 1), idOf),
  latest(actions.recipeReviewsUnLiekReview, like(clearFlag, 0), idOf),
  latest(actions.reportCommentRequest, report, ({ entity_id }) => entity_id),
  latest(actions.getReportOptionData, ({ callback }) => answer(callback, reviewRequests.getReportOption)),
  latest(actions.getReviewRequest, ({ callback, ...query }) =>
    answer(callback, async () => (await reviewRequests.getReviews('recipe', query as Query)).results),
  ),
];
