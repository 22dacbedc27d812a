/*
 * Serves the choices for forms and filters: terms by vocabulary, tags by search, recipe filter
 * options, report and deletion reasons, and countries. The term lists come from the one `terms`
 * table by way of `optionsOf`, and each route shapes them for its caller.
 */
import { found, page } from '../answers';
import { countries } from '../data/countries';
import { terms, VOCABULARIES, type Vocabulary } from '../data/terms';
import { asOption } from '../records/term';
import type { Routes } from '../routes';

const optionsOf = (vocabulary: Vocabulary) => terms.filter((term) => term.vocabulary === vocabulary);

/** The groups of the recipe filter, and the search field that each one asks. */
const FILTERS: [bundle: Vocabulary, label: string, field: string][] = [
  ['key_ingredients', 'Key Ingredients', 'field_key_ingredients'],
  ['mealtime', 'Mealtime', 'field_mealtime'],
  ['cuisine_types', 'Cuisine Types', 'field_cuisine_types'],
  ['special_tags', 'Special Tags', 'field_special_tags'],
  ['cooking_method', 'Cooking Method', 'field_cooking_method'],
  ['cooking_level', 'Cooking Level', 'field_cooking_level'],
];

/**
 * A reason's id is 114 plus its position, so the first is "114" and the last "117"; inserting or
 * reordering entries changes the ids of those after them.
 */
const REASONS = [
  'Unwanted commercial content or spam',
  'Hate speech or bullying',
  'False information',
  'Unsafe to cook',
];

/** The lists that forms and filters choose from. */
export const vocabularies: Routes = {
  'GET /content/api/en/vocabulary/:name': ({ params, query }) => {
    // Searching the known names also narrows the free text of the address to a `Vocabulary`.
    const name = found(VOCABULARIES.find((one) => one === params.name));
    // The caller's parameters are spread last, so 100 items per page holds only when the query
    // names no other number.
    return page(
      optionsOf(name).map(asOption),
      new URLSearchParams({ items_per_page: '100', ...Object.fromEntries(query) }),
    );
  },
  // Recipes and articles choose from one search.
  'GET /content/api/en/vocabulary/tags': ({ query }) => {
    // A missing name becomes an empty word, which every term contains, so the full list is
    // returned.
    const word = (query.get('name') ?? '').toLowerCase();
    const all = [...optionsOf('special_tags'), ...optionsOf('tags')];
    return page(all.filter((term) => term.name.toLowerCase().includes(word)).map(asOption), query);
  },
  'GET /content/api/en/search/recipe/options': () => ({
    data: FILTERS.map(([bundle, label]) => ({
      bundle,
      label,
      type: 'taxonomy_term_reference',
      item: optionsOf(bundle).map(({ id, name }) => ({ tid: String(id), label: name })),
    })),
    map_key: Object.fromEntries(FILTERS.map(([bundle, , field]) => [bundle, field])),
  }),
  'GET /content/api/report-comment/options': () => REASONS.map((name, index) => ({ tid: String(114 + index), name })),
  'GET /identity/api/en/vocabulary/delete_reason': () =>
    optionsOf('delete_reason').map(({ id, name }) => ({ tid: String(id), name })),
  'GET /identity/api/location/countries': () => countries,
};
