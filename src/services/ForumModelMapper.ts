import type { ResourceComment } from '@/foundation/records/comments';
import type { AuthorRecord } from '@/foundation/records/people';
import type { EntityId } from '@/foundation/records/paging';

/** A comment on a discussion, as the service keeps it. */
export interface DiscussionComment {
  ex_entity_id: EntityId;
  /** HTML. */
  field_body?: string;
  /** The parent comment; 0 for a comment on the discussion itself. */
  field_pid?: EntityId;
  user_id?: AuthorRecord;
  entity_flag_like?: { count?: number | string; flagged?: number | string; reply_count?: number | string };
  created_timestamp?: string;
}

/** Gives it the shape in which all comments are shown. */
export const discussionCommentToResourceComment = (comment: DiscussionComment): ResourceComment => {
  const { count = 0, flagged = 0, reply_count = 0 } = comment.entity_flag_like ?? {};
  return {
    ex_entity_id: Number(comment.ex_entity_id ?? 0),
    comment_body: comment.field_body ?? '',
    comment_reply_count: { count: reply_count },
    comment_extra: {
      like: { count, is_liked: flagged },
      author: comment.user_id?.user_idp_data,
      pid: Number(comment.field_pid ?? 0),
    },
    entity_flag_like: comment.entity_flag_like,
    created_timestamp: comment.created_timestamp ?? '',
  };
};
