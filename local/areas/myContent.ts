/*
 * Lets members list, search, read, add and change their own recipes and articles, and shows what
 * another member has published. A request picks the shelf for its kind, narrows it by author with
 * `own`, and then either pages the rest or looks up one id. Adding puts the new item at the front
 * of the shelf in the world, so the later lists start with it. The two kinds share the helpers and
 * part ways only where records are built or written.
 */
import { done, found, page, refuse, signedIn } from '../answers';
import type { Article } from '../data/articles';
import type { Recipe } from '../data/recipes';
import { hasWords } from '../hasWords';
import { articleDetail, articleItem, articles } from '../records/article';
import { newArticle, newRecipe, writeArticle, writeRecipe } from '../records/forms';
import type { Kind } from '../records/folder';
import { recipeDetail, recipeItem, recipes } from '../records/recipe';
import type { Call, Handler, Routes } from '../routes';
import type { World } from '../world';

type Item = Recipe | Article;

/**
 * Keyed by `Kind`, so a further kind does not compile until it has a shelf here.
 */
const SHELVES: Record<Kind, (world: World) => Item[]> = { recipe: recipes, article: articles };

/**
 * The default author is worked out only when none is passed: own lists therefore ask for a
 * sign-in, while a list by `uid` does not. Both sides are compared as strings because route
 * parameters are text.
 */
const own = <One extends Item>(call: Call, shelf: One[], author: unknown = signedIn(call).id) =>
  shelf.filter((item) => String(item.author) === String(author));

/**
 * Only recipes have `needs`, and that tells the two kinds apart. The state is added last, so it
 * wins over a field of the same name.
 */
const shown = (call: Call, item: Item) => ({
  ...('needs' in item ? recipeItem(call, item) : articleItem(call, item)),
  entity_moderation_state: item.state,
});

/**
 * Pages first and builds records afterwards, so the work is done for one page and not for the
 * whole shelf.
 */
const listed = (call: Call, list: Item[]) => {
  const { results, pager } = page(list, call.query);
  return { results: results.map((item) => shown(call, item)), pager };
};

const uploaded =
  (kind: Kind): Handler =>
  (call) => {
    // Without a state in the query, drafts, waiting and published items alike are listed.
    const state = call.query.get('state');
    return listed(
      call,
      own(call, SHELVES[kind](call.world)).filter((item) => !state || item.state === state),
    );
  };

/** What another member has published. */
const published =
  (kind: Kind): Handler =>
  (call) =>
    listed(
      call,
      own(call, SHELVES[kind](call.world), call.params.uid).filter(({ state }) => state === 'published'),
    );

/**
 * Searches the caller's own items only, so somebody else's id ends the same way as an id that does
 * not exist. The change routes rely on this to keep members to their own work.
 */
const find = <One extends Item>(call: Call, shelf: One[]) =>
  found(own(call, shelf).find(({ id }) => String(id) === call.params.id));

const checkTitle = ({ body }: Call) => {
  if (!body.title) throw refuse(422, 'A title is needed.', { errors: { title: 'A title is needed.' } });
};

const THANKS = {
  response_pop_up_message: {
    response_title: 'Thank you!',
    response_content: 'Our kitchen reads it within three days and tells you when it is published.',
  },
};

/** What members write themselves: it waits for the house's review before others see it. */
export const myContent: Routes = {
  'GET /content/api/en/my-recipe/uploaded': uploaded('recipe'),
  'GET /content/api/en/my-article/uploaded': uploaded('article'),
  'GET /content/api/en/your-recipe/:uid/uploaded': published('recipe'),
  'GET /content/api/en/your-article/:uid/uploaded': published('article'),
  'GET /content/api/en/search/my-content': (call) => {
    // Anything but "article", a missing type included, means recipes.
    const shelf = SHELVES[call.query.get('type') === 'article' ? 'article' : 'recipe'](call.world);
    return listed(
      call,
      own(call, shelf).filter(({ title }) => hasWords(title, call.query.get('word'))),
    );
  },
  'GET /content/api/en/my-recipe/:id': (call) => [recipeDetail(call, find(call, recipes(call.world)))],
  'GET /content/api/en/my-article/:id': (call) => [articleDetail(call, find(call, articles(call.world)))],
  'POST /content/api/en/my-recipe/add': (call) => {
    // Sign-in and title are checked before anything is created, so a refused request leaves the
    // shelf as it was.
    const { id } = signedIn(call);
    checkTitle(call);
    const recipe = newRecipe(call.world, id, call.body);
    recipes(call.world).unshift(recipe);
    return { entity_id: String(recipe.id), ...THANKS };
  },
  'POST /content/api/en/my-article/add': (call) => {
    const { id } = signedIn(call);
    checkTitle(call);
    const article = newArticle(call.world, id, call.body);
    articles(call.world).unshift(article);
    return { entity_id: String(article.id), ...THANKS };
  },
  'PATCH /content/api/en/my-recipe/:id': (call) => {
    writeRecipe(call.world, find(call, recipes(call.world)), call.body);
    return done();
  },
  'PATCH /content/api/en/my-article/:id': (call) => {
    writeArticle(call.world, find(call, articles(call.world)), call.body);
    return done();
  },
};
