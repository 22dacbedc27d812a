/*
 * Lists, adds, changes and deletes reviews of recipes and products, and comments on forum topics.
 * A request's type or id fields are first turned into a kind and a subject, under which the
 * comment records keep them together. Changing and deleting go through `ownComment` before
 * anything is touched.
 */
import { done, page, refuse, signedIn } from '../answers';
import type { Comment } from '../data/comments';
import { addComment, asReview, commentsOn } from '../records/comment';
import { fileOf } from '../records/file';
import type { Call, Routes } from '../routes';
import { checkWords, ownComment, removeComment } from './comments';

/**
 * Everything else, a missing type included, counts as a recipe.
 */
const kindOf = (type: string | null): Comment['kind'] =>
  type === 'product' ? 'product' : type === 'forum_topic' ? 'topic' : 'recipe';

/**
 * The first id present decides, in the order recipe, product, topic; a body with both a recipe and
 * a product id is a recipe review.
 */
const subjectOf = ({ recipe_id, product_id, forum_topic_id }: any): [Comment['kind'], number] => {
  if (recipe_id) return ['recipe', Number(recipe_id)];
  return product_id ? ['product', Number(product_id)] : ['topic', Number(forum_topic_id)];
};

/**
 * The limits count only when `rate_op` is given, and both ends are included: 4 to 5 keeps 4 and
 * drops 3.
 */
const withinStars = ({ query }: Call, { stars }: Comment) =>
  !query.get('rate_op') || (stars >= Number(query.get('rate[min]')) && stars <= Number(query.get('rate[max]')));

/** Reviews of recipes and products, and the comments of forum discussions, which the service keeps in the same place. */
export const reviews: Routes = {
  'GET /content/api/rating-review': (call) => {
    const { query } = call;
    const kind = kindOf(query.get('type'));
    const all = commentsOn(call, kind, query.get('entity_id'), query.get('pid') ?? 0);
    const { results, pager } = page(
      all.filter((review) => withinStars(call, review)),
      query,
    );
    return { results: results.map((review) => asReview(call, review)), pager };
  },
  'POST /content/api/rating-review': (call) => {
    const { id: author } = signedIn(call);
    const { vote, content, parent_id: parent, files = [] } = call.body;
    const [kind, subject] = subjectOf(call.body);
    // Topics have no rating and are stored with 0 stars, whatever vote is sent.
    const stars = kind === 'topic' ? 0 : Number(vote);
    // Written as a negated range so that a missing or unreadable vote is refused too: it becomes
    // NaN, for which both comparisons are false.
    if (kind !== 'topic' && !(stars >= 1 && stars <= 5)) throw refuse(422, 'Please choose one to five stars.');
    // A review may consist of stars alone, so its text can be empty; a topic comment has to pass
    // `checkWords`.
    const body = kind === 'topic' ? checkWords(content) : String(content ?? '');
    const addresses = files.map((id: unknown) => fileOf(call.world, id));
    return asReview(
      call,
      addComment(call, { kind, subject, author, body, stars, parent: Number(parent ?? 0), files: addresses }),
    );
  },
  'PATCH /content/api/rating-review': (call) => {
    const comment = ownComment(call, call.body.ex_entity_id);
    comment.body = checkWords(call.body.content);
    return asReview(call, comment);
  },
  'DELETE /content/api/rating-review': (call) => {
    removeComment(call, ownComment(call, call.query.get('ex_entity_id')));
    return done();
  },
};
