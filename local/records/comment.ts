/*
 * Keeps one list for reviews, tips and comments of every kind, told apart by kind and subject, and
 * turns its entries into two shapes of record. A reply is an entry whose parent is another entry's
 * id; 0 marks the top level. Both shapes ask commentsOn for the replies of an entry, take likes
 * from likesOf and look up the author in the world of the call.
 */
import type { ResourceComment } from '@/foundation/records/comments';
import type { ReviewRecord } from '@/foundation/records/content';

import { type Comment, comments as samples } from '../data/comments';
import { now } from '../dates';
import { countMarks, isMarked } from '../marks';
import { asAuthor } from '../members';
import type { Call } from '../routes';
import { kept } from '../world';
import { upload } from './picture';

/** Reviews, recipe tips, article comments and forum comments. */
export const comments = kept((world): Comment[] => (world.start === 'empty' ? [] : samples()));

/** The newest first. */
export const commentsOn = ({ world }: Call, kind: Comment['kind'], subject: unknown, parent: unknown = 0) =>
  comments(world)
    .filter((one) => one.kind === kind && String(one.subject) === String(subject))
    .filter((one) => String(one.parent) === String(parent))
    .sort((one, other) => other.created.localeCompare(one.created));

/**
 * Counts replies as well, since the parent is not looked at; commentsOn without a parent gives the
 * top level alone.
 */
export const countComments = ({ world }: Call, kind: Comment['kind'], subject: unknown) =>
  comments(world).filter((one) => one.kind === kind && String(one.subject) === String(subject)).length;

export const addComment = (
  { world }: Call,
  given: Pick<Comment, 'kind' | 'subject' | 'author' | 'body'> & Partial<Comment>,
): Comment => {
  // The floor of 9000 makes 9001 the first id in an empty list, where Math.max would otherwise
  // give -Infinity.
  const id = Math.max(9000, ...comments(world).map((one) => one.id)) + 1;
  // What is given comes last and wins over the defaults. A key given as undefined wins too, so
  // leave out what should keep its default.
  const comment = { id, parent: 0, stars: 0, files: [], likes: 0, created: now(), ...given };
  comments(world).push(comment);
  return comment;
};

/** The stars of a recipe or product: those it came with and those given here. */
export const starsOf = (call: Call, kind: 'recipe' | 'product', { id, stars, votes }: StarredThing) => {
  // Samples are left out because the votes of the thing already stand for what it came with. The
  // subject is compared strictly here, so it must be stored as a number to count.
  const given = comments(call.world).filter((one) => one.kind === kind && one.subject === id && !one.isSample);
  const count = votes + given.length;
  const sum = stars * votes + given.reduce((total, one) => total + one.stars, 0);
  // One decimal is kept: 4.5 stars from 10 votes and one new review of 1 star give 46 / 11, shown
  // as 4.2. Without votes the average is 0 instead of NaN.
  return { average: count ? Math.round((sum / count) * 10) / 10 : 0, count };
};

interface StarredThing {
  id: number;
  stars: number;
  votes: number;
}

/**
 * The likes stored with the comment plus the marks under this flag; flagged is 1 or 0 for the
 * caller.
 */
const likesOf = (call: Call, flag: string, { id, likes }: Comment) => ({
  count: likes + countMarks(call, flag, id),
  flagged: Number(isMarked(call, flag, id)),
});

interface DiscussionFields {
  field_pid: number;
  entity_flag_like: { reply_count: number };
}

/** Reviews and forum comments are the same kind of record. */
export const asReview = (call: Call, comment: Comment): ReviewRecord & DiscussionFields => ({
  ex_entity_id: comment.id,
  field_body: comment.body,
  field_pid: comment.parent,
  field_files: comment.files.map(upload),
  field_five_start_rating: { vote_average: comment.stars },
  entity_flag_like: {
    ...likesOf(call, 'like_review', comment),
    reply_count: commentsOn(call, comment.kind, comment.subject, comment.id).length,
  },
  user_id: { user_idp_data: asAuthor(call.world, comment.author) },
  created_timestamp: comment.created,
});

/** Recipe tips and article comments. */
export const asComment = (call: Call, comment: Comment): ResourceComment => {
  const { count, flagged } = likesOf(call, 'like_comment', comment);
  return {
    ex_entity_id: comment.id,
    comment_body: comment.body,
    comment_reply_count: { count: commentsOn(call, comment.kind, comment.subject, comment.id).length },
    comment_extra: {
      like: { count, is_liked: flagged },
      author: asAuthor(call.world, comment.author),
      pid: comment.parent,
    },
    created_timestamp: comment.created,
  };
};
