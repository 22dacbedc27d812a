/*
 * Answers the content search for recipes or articles and counts how much of each kind of content
 * matches a word. The query string carries the word, terms, roles and order: `fits` filters on it,
 * the find functions sort what is left, and `page` cuts out the requested part before records are
 * built for it. The suggestion counts use the same find functions, so a change to a filter shows
 * in both answers.
 */
import { page } from '../answers';
import type { Article } from '../data/articles';
import { groups } from '../data/forum';
import { roleOf } from '../data/people';
import type { Recipe } from '../data/recipes';
import { hasWords } from '../hasWords';
import { articleItem, articles } from '../records/article';
import { recipeItem, recipes } from '../records/recipe';
import type { Call, Routes } from '../routes';
import { findEvents } from './events';
import { findTopics } from './forum';
import { findProducts } from './products';

/** The term ids that the query asks for, a group for each field: one id of every group has to fit. */
const termGroups = (query: URLSearchParams) => {
  const groups = new Map<string, string[]>();
  for (const [name, id] of query) {
    // The name needs an index in brackets: `field_mealtime[0]=5&field_mealtime[1]=7` becomes one
    // group with "5" and "7", while `page=2` yields no field and is skipped.
    const [, field] = /^(field_\w+)\[\d*\]$/.exec(name) ?? [];
    if (field && id) groups.set(field, [...(groups.get(field) ?? []), id]);
  }
  return [...groups.values()];
};

/** Recipes are found by their ingredients too. */
const wordsOf = (item: Recipe | Article) =>
  'needs' in item ? [item.title, ...item.needs.map(({ name }) => name)].join(' ') : item.title;

/**
 * With no term groups `every` is true, so a query without terms filters by state and word alone.
 */
const fits = ({ query }: Call, item: Recipe | Article) =>
  item.state === 'published' &&
  hasWords(wordsOf(item), query.get('word')) &&
  termGroups(query).every((ids) => ids.some((id) => item.terms.includes(Number(id))));

/**
 * The first three put the higher value first; `combined_time` puts the quicker recipe first, as 10
 * + 20 against 15 + 30 minutes gives -15. `sort_order` plays no part here, and a key missing from
 * this table falls back to the title.
 */
const ORDERS: Record<string, (one: Recipe, other: Recipe) => number> = {
  vote_average: (one, other) => other.stars - one.stars,
  vote_count: (one, other) => other.votes - one.votes,
  has_video_photo: (one, other) => Number(Boolean(other.video)) - Number(Boolean(one.video)),
  combined_time: (one, other) => one.prep + one.cook - other.prep - other.cook,
};

const byTitle = ({ query }: Call) => {
  const direction = query.get('sort_order') === 'DESC' ? -1 : 1;
  return (one: { title: string }, other: { title: string }) => direction * one.title.localeCompare(other.title);
};

const findRecipes = (call: Call) => {
  const roles = [...call.query].filter(([name]) => /^role\d$/.test(name)).map(([, role]) => role);
  return recipes(call.world)
    .filter((recipe) => fits(call, recipe) && (roles.length === 0 || roles.includes(roleOf(recipe.author))))
    .sort(ORDERS[call.query.get('sort_by') ?? ''] ?? byTitle(call));
};

/**
 * Without a title sort the comparator returns 0, and since sorting is stable the order of
 * `articles` stays.
 */
const findArticles = (call: Call) =>
  articles(call.world)
    .filter((article) => fits(call, article))
    .sort(call.query.get('sort_by') === 'title' ? byTitle(call) : () => 0);

/** Recipes and articles by word, terms, owner and order. */
export const search: Routes = {
  'GET /content/api/en/search': (call) => {
    if (call.query.get('type') === 'article') {
      const { results, pager } = page(findArticles(call), call.query);
      return { results: results.map((article) => articleItem(call, article)), pager };
    }
    const { results, pager } = page(findRecipes(call), call.query);
    return { results: results.map((recipe) => recipeItem(call, recipe)), pager };
  },
  // How much each kind of content has for a word.
  'GET /content/api/en/search-suggestion': (call) => ({
    result: {
      recipe: findRecipes(call).length,
      article: findArticles(call).length,
      topic: findTopics(call).length,
      group: groups.filter(({ name }) => hasWords(name, call.query.get('word'))).length,
      event: findEvents(call).length,
      product: findProducts(call).length,
    },
  }),
};
