/*
 * Reads, writes, changes and removes tips on recipes and comments on articles, which share one
 * list and differ by their kind. Reading goes through commentsOn and is paged; changing and
 * removing first pass ownComment, which gives the stored comment only to its author. The checks
 * for words, ownership and removal are exported, so other areas can keep the same rules.
 */
import { done, found, page, refuse, signedIn } from '../answers';
import type { Comment } from '../data/comments';
import { addComment, asComment, comments as all, commentsOn } from '../records/comment';
import type { Call, Handler, Routes } from '../routes';

/**
 * From the comment type in a request to the kind that is stored; a type missing here is stored as
 * an article comment.
 */
const KINDS: Record<string, Comment['kind']> = { tips_tricks: 'tip', article_comment: 'article' };

const listed = (call: Call, comments: Comment[]) => {
  const { results, pager } = page(comments, call.query);
  return { results: results.map((comment) => asComment(call, comment)), pager };
};

/**
 * The kind is fixed when the route table is built, and the returned handler reads the subject's id
 * from the path.
 */
const list =
  (kind: Comment['kind']): Handler =>
  (call) =>
    listed(call, commentsOn(call, kind, call.params.id));

const replies =
  (kind: Comment['kind']): Handler =>
  (call) => {
    // The id in the path is that of the parent comment, whose subject is needed to find its
    // answers. An unknown parent gives an empty page, not a refusal.
    const parent = all(call.world).find(({ id }) => String(id) === call.params.id);
    return listed(call, parent ? commentsOn(call, kind, parent.subject, parent.id) : []);
  };

/** The words of a comment; both services refuse an empty one. */
export const checkWords = (words: unknown): string => {
  // A missing value becomes an empty text, and trimming makes one of blanks empty too, so both are
  // refused.
  const text = String(words ?? '').trim();
  if (!text) throw refuse(422, 'The comment is empty.');
  return text;
};

/** The member's own comment. */
export const ownComment = (call: Call, id: unknown): Comment => {
  const { id: author } = signedIn(call);
  const comment = found(all(call.world).find((one) => String(one.id) === String(id)));
  if (comment.author !== author) throw refuse(403, 'This comment belongs to somebody else.');
  return comment;
};

/** Removes a comment with the answers to it. */
export const removeComment = ({ world }: Call, comment: Comment) => {
  const list = all(world);
  // Collects the doomed comments before removing one, because splicing the list while walking it
  // would skip entries. For comment 7 with the answers 8 and 9, all three are gathered here.
  const gone = list.filter(({ id, parent }) => id === comment.id || parent === comment.id);
  for (const one of gone) list.splice(list.indexOf(one), 1);
};

/** Tips for recipes and comments on articles. */
export const comments: Routes = {
  'GET /content/api/recipe/tip/:id': list('tip'),
  'GET /content/api/reply/tips/comment/:id': replies('tip'),
  'GET /content/api/article/comment/:id': list('article'),
  'GET /content/api/reply/article/comment/:id': replies('article'),
  'POST /content/comment': (call) => {
    const { id: author } = signedIn(call);
    // The ids and the words arrive as lists of objects, but pid is a list of plain ids; without a
    // pid the parent is 0.
    const { entity_id, comment_type, comment_body, pid } = call.body;
    const comment = addComment(call, {
      kind: KINDS[comment_type?.[0]?.target_id] ?? 'article',
      subject: Number(entity_id?.[0]?.target_id),
      author,
      body: checkWords(comment_body?.[0]?.value),
      parent: Number(pid?.[0] ?? 0),
    });
    return asComment(call, comment);
  },
  'PATCH /content/comment/:id': (call) => {
    const comment = ownComment(call, call.params.id);
    // Overwrites the body of the stored comment itself. A refusal by checkWords comes before the
    // assignment, so the old words stay.
    comment.body = checkWords(call.body.comment_body?.[0]?.value);
    return asComment(call, comment);
  },
  'DELETE /content/api/en/comment/:id': (call) => {
    removeComment(call, ownComment(call, call.params.id));
    return done();
  },
};
