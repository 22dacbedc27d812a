/*
 * Builds review and comment records on the device from what the member typed and what is known of
 * the member. Both builders make a fresh id, stamp the current time as ISO text and set
 * `isTemporary`, by which such a record can be told from a confirmed one. They send and store
 * nothing; that is left to the caller.
 */
import type { UserInfo } from '../records/account';
import type { ResourceComment } from '../records/comments';
import type { ReviewRecord } from '../records/content';
import type { MediaRecord } from '../records/media';
import type { EntityId } from '../records/paging';
import { generateUniqueId } from './random';

// Shown at once, until the server's own record takes their place.

interface ReviewAuthor {
  nickName: string;
  firstName: string;
  lastName: string;
  userPicture?: MediaRecord;
}

/**
 * The review counts as a single vote, so sum and average are equal: a vote of 4 gives 4, 4 and a
 * count of 1. The author's `entity_id` is generated too and is not the member's own.
 */
export const generateTemporaryReviewItem = (
  { content, vote }: { content: string; vote: number },
  { nickName, firstName, lastName, userPicture }: ReviewAuthor,
): ReviewRecord => ({
  ex_entity_id: generateUniqueId(),
  field_body: content,
  entity_flag_like: { count: 0, flagged: 0 },
  field_files: [],
  field_five_start_rating: { vote_sum: vote, vote_average: vote, vote_count: 1 },
  user_id: {
    user_idp_data: {
      entity_id: generateUniqueId(),
      field_cooking_level: 0,
      uid: '',
      field_u_alias: nickName,
      field_first_name: firstName,
      field_last_name: lastName,
      email: '',
      user_picture: userPicture,
    },
  },
  created_timestamp: new Date().toISOString(),
  isTemporary: true,
});

/**
 * Without a user the names are empty and the author's id is 0: `Number(undefined)` is NaN, which
 * `|| 0` turns into 0, while "12" becomes 12. The picture's `url` is handed on as `absolute_url`.
 */
export const generateTemporaryCommentItem = (
  text: string,
  parentId: EntityId,
  user?: Partial<UserInfo> | null,
): ResourceComment => ({
  comment_body: text,
  comment_extra: {
    author: {
      entity_id: Number(user?.entity_id) || 0,
      field_cooking_level: Number(user?.field_cooking_level) || 0,
      uid: '',
      field_first_name: user?.field_first_name ?? '',
      field_last_name: user?.field_last_name ?? '',
      email: user?.mail ?? '',
      user_picture: { absolute_url: user?.user_picture?.url },
      user_loyalty: user?.user_loyalty,
      field_u_alias: user?.field_u_alias,
    },
    like: { count: 0, is_liked: 0 },
    pid: parentId,
  },
  entity_flag_like: { flagged: 0 },
  created_timestamp: new Date().toISOString(),
  comment_reply_count: { count: 0 },
  ex_entity_id: generateUniqueId(),
  isTemporary: true,
});
