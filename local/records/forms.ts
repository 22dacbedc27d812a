/*
 * Writes form data into recipes and articles, changing the given record in place. A new record is
 * first filled with defaults and then passed through the same write function as an edit, so both
 * follow one set of rules: a field that the form leaves out keeps its value, and each write sets
 * the state back to draft.
 */
import type { Article } from '../data/articles';
import type { Recipe } from '../data/recipes';
import { termOf, type Vocabulary } from '../data/terms';
import { now } from '../dates';
import type { World } from '../world';
import { articles } from './article';
import { fileOf } from './file';
import { recipes } from './recipe';

// What the app's recipe and article forms send, written into the server's records.

const nextId = (shelf: { id: number }[]) => Math.max(...shelf.map(({ id }) => id), 50_000) + 1;

/**
 * Fields come as one value or as a list: "5" gives [5], ["5", "6"] gives [5, 6], null or undefined
 * gives [].
 */
const numbers = (value: unknown) => [value ?? []].flat().map(Number);

/** The terms that the fields of a form name; those of other vocabularies stay as they are. */
const chosenTerms = (old: number[], form: any, fields: Record<string, Vocabulary>) => {
  // Only undefined means "not sent". A field sent as null or as an empty list still counts as
  // replaced and so clears the terms of its vocabulary.
  const replaced = Object.keys(fields).filter((field) => form[field] !== undefined);
  // If 5 is a cuisine and 8 a mealtime, a form with only field_mealtime "9" turns [5, 8] into [5,
  // 9]. Ids that termOf does not know are dropped at the end, whether old or new.
  const kept = old.filter((id) => !replaced.some((field) => fields[field] === termOf(id)?.vocabulary));
  return [...kept, ...replaced.flatMap((field) => numbers(form[field]))].filter((id) => termOf(id));
};

/**
 * Field names and vocabularies do not always match, as with field_meal_type and meals_type, so
 * neither can be derived from the other.
 */
const RECIPE_TERMS: Record<string, Vocabulary> = {
  field_cooking_level: 'cooking_level',
  field_n_r_dietary_preferences: 'dietary_preferences',
  field_key_ingredients: 'key_ingredients',
  field_cuisine_types: 'cuisine_types',
  field_mealtime: 'mealtime',
  field_meal_type: 'meals_type',
  field_cooking_method: 'cooking_method',
  field_n_r_seasonal: 'seasonal',
  field_n_r_trend_jacking: 'trend_jacking',
  field_special_tags: 'special_tags',
};

/** A picture that was uploaded anew is named by its id; the old one stays when it is not. */
const pictureOf = (world: World, id: unknown, old: string) => {
  // The id may come alone or in a list, of which the first counts. An empty value keeps the old
  // picture, and so does an id for which fileOf throws.
  try {
    return id ? fileOf(world, [id].flat()[0]) : old;
  } catch {
    return old;
  }
};

export const writeRecipe = (world: World, recipe: Recipe, form: any) => {
  Object.assign(recipe, {
    title: form.title ?? recipe.title,
    body: form.body ?? recipe.body,
    picture: pictureOf(world, form.field_thumbnail, recipe.picture),
    terms: chosenTerms(recipe.terms, form, RECIPE_TERMS),
    serves: Number(form.field_n_r_serving ?? recipe.serves),
    prep: Number([form.field_n_r_prep_time ?? recipe.prep].flat()[0]),
    cook: Number(form.field_n_r_cook_time ?? recipe.cook),
    state: 'draft',
  });
  // The list is replaced as a whole, so the form must send all ingredients. An empty array passes
  // this check and removes them all.
  if (form.field_n_r_ingredients) {
    recipe.needs = form.field_n_r_ingredients.map(({ name, weight, unit, product_id }: any) => ({
      name,
      weight: String(weight ?? ''),
      unit: unit ?? '',
      product: product_id && Number(product_id),
    }));
  }
  if (form.field_directions?.new_uploads) {
    // Steps are replaced as a whole too; the ids of their media are stored as addresses.
    recipe.steps = form.field_directions.new_uploads.map(({ field_p_d_description, field_p_d_media = [] }: any) => ({
      text: field_p_d_description ?? '',
      media: field_p_d_media.map((id: unknown) => fileOf(world, id)),
    }));
  }
};

/**
 * The recipe is returned without being added to recipes(world). The caller has to do that, and
 * until then nextId gives the same id again.
 */
export const newRecipe = (world: World, author: number, form: any): Recipe => {
  // These values are what writeRecipe falls back on for fields that the form lacks.
  const recipe: Recipe = {
    id: nextId(recipes(world)),
    title: '',
    author,
    picture: 'pot-of-food',
    created: now(),
    terms: [],
    body: '',
    prep: 0,
    cook: 0,
    serves: 1,
    stars: 0,
    votes: 0,
    needs: [],
    steps: [],
    state: 'draft',
  };
  writeRecipe(world, recipe, form);
  return recipe;
};

/**
 * Views, author and creation time are not touched, so an edited article keeps them.
 */
export const writeArticle = (world: World, article: Article, form: any) => {
  Object.assign(article, {
    title: form.title ?? article.title,
    body: form.body ?? article.body,
    about: form.field_short_description ?? article.about,
    picture: pictureOf(world, form.field_image, article.picture),
    terms: chosenTerms(article.terms, form, { field_article_category: 'article_category', field_tags: 'tags' }),
    state: 'draft',
  });
};

/**
 * As with newRecipe, adding the article to the list is left to the caller.
 */
export const newArticle = (world: World, author: number, form: any): Article => {
  const article: Article = {
    id: nextId(articles(world)),
    title: '',
    author,
    picture: 'newspaper',
    created: now(),
    terms: [],
    about: '',
    body: '',
    views: 0,
    state: 'draft',
  };
  writeArticle(world, article, form);
  return article;
};
