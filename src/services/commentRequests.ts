/*
 * Sends and reads two kinds of comments, both through `CmsApi`. Those on recipes and articles have
 * comment paths of their own and wrap their values in lists of one. Those of the forum share the
 * `ratingReview` path and use flat fields; their list is mapped to `ResourceComment`, so that both
 * kinds can be shown alike.
 */
import type { ResourceComment } from '@/foundation/records/comments';
import type { EntityId } from '@/foundation/records/paging';

import { toDone, toPage, toRecord } from './answers';
import { ApiEndPoint } from './ApiEndPoint';
import { CmsApi } from './clients';
import { type DiscussionComment, discussionCommentToResourceComment } from './ForumModelMapper';
import { pathOf, withQuery } from './http/addresses';
import { type PageRequest, pageQuery } from './pageQuery';

/**
 * Also the whole body of an edit, which gets none of the `REQUIRED` defaults.
 */
interface CommentText {
  comment_type?: [{ target_id: string }];
  comment_body: [{ value: string; format: string }];
}

interface NewComment extends CommentText {
  entity_id: [{ target_id: EntityId }];
  /** The parent comment; 0 for a comment on the item itself. */
  pid?: [EntityId];
}

/**
 * Goes out as it is, without defaults, so `parent_id` must be given even for a comment that
 * answers no other.
 */
interface NewForumComment {
  forum_topic_id: EntityId;
  forum_id?: EntityId;
  content: string;
  parent_id: EntityId;
  files: EntityId[];
}

/** The service doesn't take a comment without these. */
const REQUIRED = {
  entity_type: [{ value: 'node' }],
  field_name: [{ value: 'field_topic_comments' }],
  subject: [{ value: 'Goodbye World' }],
  comment_type: [{ target_id: 'article_comment' }],
  pid: [0],
};

/** Comments on recipes and articles, and on the discussions of the forum, which are kept as reviews. */
export const commentRequests = {
  // The comment is spread last, so its fields replace the defaults: `pid: [12]` makes a reply to
  // 12, while leaving `pid` out keeps `[0]`. A `pid` key that holds undefined would replace the
  // default too.
  postComment: (comment: NewComment) =>
    CmsApi.post(ApiEndPoint.postComment, { ...REQUIRED, ...comment }).then(toRecord<ResourceComment>),
  editComment: (id: EntityId, text: CommentText) =>
    CmsApi.patch(pathOf(ApiEndPoint.editComment, { id }), text).then(toDone),
  deleteComment: (id: EntityId) => CmsApi.deleteWithBody(pathOf(ApiEndPoint.deleteComment, { id })).then(toDone),

  /** With a parent, the replies to it. */
  getListDiscussionCommentRequest: async ({
    entityId,
    pid,
    ...page
  }: PageRequest & { entityId: EntityId; pid?: EntityId }) => {
    const query = { entity_id: entityId, type: 'forum_topic', pid, ...pageQuery(page) };
    const { results, pager } = toPage<DiscussionComment>(await CmsApi.get(ApiEndPoint.ratingReview, query));
    // `toPage` gives a list even when the body has no `results`, so mapping works on an empty
    // page.
    return { pager, results: results.map(discussionCommentToResourceComment) };
  },
  // Gives the service's own record, not mapped as the list's are.
  postForumComment: (comment: NewForumComment) =>
    CmsApi.post(ApiEndPoint.ratingReview, comment).then(toRecord<DiscussionComment>),
  editForumComment: (id: EntityId, content: string) =>
    CmsApi.patch(ApiEndPoint.ratingReview, { ex_entity_id: id, content }).then(toDone),
  // The id goes in the query here, but in the body for an edit.
  deleteForumComment: (id: EntityId) =>
    CmsApi.deleteWithBody(withQuery(ApiEndPoint.ratingReview, { ex_entity_id: id })).then(toDone),
};
