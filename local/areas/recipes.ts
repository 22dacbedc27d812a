/*
 * Serves the recipe lists, the carousel, the categories and the recipe page. Most lists start from
 * `published`, put it in an order of their own and go through `listed`, which pages them and
 * builds the records. Two measures decide the orders: popularity with `byStars`, and common terms,
 * either with the member's tastes or with another recipe.
 */
import { found, page, signedIn } from '../answers';
import { roleOf } from '../data/people';
import type { Recipe } from '../data/recipes';
import { terms } from '../data/terms';
import { media } from '../records/picture';
import { recipeDetail, recipeItem, recipes as all } from '../records/recipe';
import type { Call, Routes } from '../routes';

/**
 * Hands out a new array on each call, so the routes can sort it in place without reordering the
 * world's recipes.
 */
const published = ({ world }: Call) => all(world).filter(({ state }) => state === 'published');

const listed = (call: Call, list: Recipe[]) => {
  const { results, pager } = page(list, call.query);
  return { results: results.map((recipe) => recipeItem(call, recipe)), pager };
};

/**
 * Weighs stars by votes, highest first: 4 stars from 50 votes make 200 and come before 5 stars
 * from 10 votes, which make 50.
 */
const byStars = (one: Recipe, other: Recipe) => other.stars * other.votes - one.stars * one.votes;
/**
 * Counts the terms that two recipes have in common; [1, 2, 3] and [2, 3, 9] give 2.
 */
const shared = (one: Recipe, other: Recipe) => one.terms.filter((id) => other.terms.includes(id)).length;

const find = (call: Call) => found(all(call.world).find(({ id }) => String(id) === call.params.id));

/** What a member may like: recipes with the ingredients and cuisines of the profile first. */
const recommended = (call: Call) => {
  // Asks for a sign-in, since the order depends on the profile. A member without tastes gets 0
  // points for every recipe, which leaves the order to the stars.
  const { profile } = signedIn(call);
  // Turned into numbers because `includes` compares strictly and would not match the text "12"
  // with the term 12.
  const liked = [...(profile.field_cuisine_types ?? []), ...(profile.field_key_ingredients ?? [])].map(Number);
  const points = ({ terms: ids }: Recipe) => ids.filter((id) => liked.includes(id)).length;
  return listed(
    call,
    published(call).sort((one, other) => points(other) - points(one) || byStars(one, other)),
  );
};

/** The recipes tab and the recipe page; its lists by word, category and filter are in `search.ts`. */
export const recipes: Routes = {
  // Its slides are taller than wide.
  'GET /content/api/en/carousel/recipe': (call) => {
    // Sorted before the cut, so these are the five best of all published recipes. The slide then
    // replaces the usual thumbnail with a tall one.
    const best = published(call).sort(byStars).slice(0, 5);
    const slide = (recipe: Recipe) => ({
      ...recipeItem(call, recipe),
      field_thumbnail: media(recipe.picture, '?w=720&h=1200'),
    });
    return { results: [{ field_carousel_items: best.map(slide) }] };
  },
  'GET /content/api/en/recipe/category': ({ query }) =>
    page(
      terms
        .filter(({ vocabulary }) => vocabulary === 'recipe_category')
        .map(({ id, name, icon }, index) => ({
          entity_id: String(id),
          name,
          field_thumbnail: media(`${icon}`, '?pattern&w=400&h=400'),
          field_icon: media(`${icon}`, '?plain&bare&w=120&h=120'),
          field_mapping_options: ['key_ingredients', 'cooking_method', 'mealtime'][index % 3],
        })),
      query,
    ),
  'GET /content/api/en/recipe/featured': (call) => {
    // Without `role1` the authors of every role are included.
    const role = call.query.get('role1');
    return listed(
      call,
      published(call)
        .filter(({ author }) => !role || roleOf(author) === role)
        .sort(byStars),
    );
  },
  'GET /content/api/en/recipe/more-recipe': (call) => listed(call, published(call)),
  'GET /content/api/en/recipe/recommend/anonymous': (call) => listed(call, published(call).sort(byStars)),
  'GET /content/api/en/recipe/recommend/authenticated': recommended,
  'GET /content/api/en/my-recipe/recommend/authenticated': recommended,
  'GET /content/api/en/recipe/:id': (call) => [recipeDetail(call, find(call))],
  'GET /content/api/en/recipe/:id/related': (call) => {
    const recipe = find(call);
    // The recipe shares all its terms with itself and would otherwise lead its own list.
    const others = published(call).filter(({ id }) => id !== recipe.id);
    // Most common terms first. Recipes with none are not dropped but come last, so the list is
    // filled even for an unusual recipe.
    return listed(
      call,
      others.sort((one, other) => shared(other, recipe) - shared(one, recipe)),
    );
  },
  'GET /content/api/en/recipe_product': (call) => {
    // Turned into a number for the strict comparison below; a recipe fits as soon as one of its
    // needs names the product.
    const product = Number(call.query.get('nid'));
    return listed(
      call,
      published(call).filter(({ needs }) => needs.some((need) => need.product === product)),
    );
  },
};
