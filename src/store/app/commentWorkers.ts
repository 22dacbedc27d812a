/*
 * Posts, edits, deletes and likes comments, and tells the screen the outcome through the payload's
 * callback. New comments have one action for the forum and one for other content, while the
 * remaining actions serve both and choose the request by the type in the payload. Those shared
 * actions are also keyed by comment id, so work on one comment does not displace work on another.
 */
import type { ApiError } from '@/foundation/records/api';
import { commentRequests } from '@/services/commentRequests';
import { clearFlag, setFlag } from '@/services/flagRequests';

import { ask } from '../ask';
import { latest } from '../latest';
import * as actions from './actions';
import type { LikeCommentPayload } from './types';

/**
 * A payload without a type counts as an ordinary comment, so forum screens have to set it.
 */
const isForum = ({ type }: { type?: string }) => type === 'forum';

/**
 * The first call fixes setFlag or clearFlag and returns the worker, so like and unlike differ in
 * nothing else. On failure the second argument stays undefined because the callback expects the
 * error in third place.
 */
const changeLike =
  (change: typeof setFlag) =>
  ({ ex_entity_id, callback, ...comment }: LikeCommentPayload) =>
    ask(
      () => change(isForum(comment) ? 'like_review' : 'like_comment', ex_entity_id),
      () => callback(true),
      (_reason, error) => callback(false, undefined, error as ApiError),
    );

/** Only a newer wish for the same comment takes over. */
const byComment = ({ ex_entity_id }: { ex_entity_id: unknown }) => ex_entity_id;

/**
 * The callbacks differ in shape: posting hands over the new comment, editing and deleting hand
 * over a reason on failure, and a failed ordinary post reports just false. A forum edit sends only
 * the text of the first comment_body entry, without its format.
 */
export const commentWorkers = [
  latest(actions.submitCommentRequest, ({ callback, ...comment }) =>
    ask(
      () => commentRequests.postComment(comment),
      (posted) => callback(true, posted),
      () => callback(false),
    ),
  ),
  latest(actions.submitCommentForumRequest, ({ callback, ...comment }) =>
    ask(
      () => commentRequests.postForumComment(comment),
      (posted) => callback(true, posted),
      (_reason, error) => callback(false, undefined, error as ApiError),
    ),
  ),
  latest(actions.submitLikeCommentRequest, changeLike(setFlag), byComment),
  latest(actions.submitUnLikeCommentRequest, changeLike(clearFlag), byComment),
  latest(
    actions.editComment,
    ({ ex_entity_id, comment_type, comment_body, callback, ...comment }) =>
      ask(
        () =>
          isForum(comment)
            ? commentRequests.editForumComment(ex_entity_id, comment_body[0].value)
            : commentRequests.editComment(ex_entity_id, { comment_type, comment_body }),
        () => callback(true),
        (reason) => callback(false, reason),
      ),
    byComment,
  ),
  latest(
    actions.deleteComment,
    ({ ex_entity_id, callback, ...comment }) =>
      ask(
        () =>
          isForum(comment)
            ? commentRequests.deleteForumComment(ex_entity_id)
            : commentRequests.deleteComment(ex_entity_id),
        () => callback(true),
        (reason) => callback(false, reason),
      ),
    byComment,
  ),
];
