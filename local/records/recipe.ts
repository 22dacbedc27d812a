/*
 * Keeps the recipes of one running server and shapes them as the services send them. The list form
 * is the base: the detail form spreads it and adds text, counters, terms, ingredients and steps.
 * What depends on the visitor, such as saved, liked or cooked, is worked out from the call on
 * every request and not stored on the recipe. Likes and shares start from a share of the sample
 * votes, so 90 votes give 30 likes and 10 shares before any marks are added.
 */
import type { RecipeDetail, RecipeItem } from '@/foundation/records/recipes';

import { productNamed } from '../data/products';
import { type Recipe, recipes as samples } from '../data/recipes';
import { countMarks, isMarked } from '../marks';
import { asAuthor } from '../members';
import type { Call } from '../routes';
import { kept, stock } from '../world';
import { countComments, starsOf } from './comment';
import { isSaved } from './folder';
import { fileIdOf, media, upload } from './picture';
import { termRecords } from './term';

/**
 * The numbering applies only to the crowded start, and only past the samples themselves. With 12
 * samples, the item at index 12 gets number 13, so its id is 20013 and its title ends in 13.
 */
export const recipes = kept((world) =>
  stock<Recipe>(world, samples(), (recipe, number) => ({
    ...recipe,
    id: 20_000 + number,
    title: `${recipe.title} ${number}`,
    state: 'published',
  })),
);

/** As lists show it. */
export const recipeItem = (call: Call, recipe: Recipe): RecipeItem => {
  // One count feeds both the rating and the reviewer number, so the two cannot disagree.
  const { average, count } = starsOf(call, 'recipe', recipe);
  return {
    entity_id: String(recipe.id),
    title: recipe.title,
    field_thumbnail: media(recipe.picture),
    field_re_video: recipe.video ? { field_media_video_file: upload(recipe.video) } : undefined,
    field_five_start_rating: { vote_average: average, vote_count: count },
    count_user_review: { num_of_reviewer: count },
    uid: { user_idp_data: asAuthor(call.world, recipe.author) },
    created_timestamp: recipe.created,
    content_saved: { is_saved: isSaved(call, recipe.id) ? 'True' : 'False' },
  };
};

const ingredients = ({ needs }: Recipe): RecipeDetail['field_n_r_ingredients'] =>
  Object.fromEntries(
    needs.map(({ weight, unit, name, product }, index) => {
      // An ingredient without a product skips the lookup, and its product fields stay undefined,
      // which JSON leaves out.
      const sold = product === undefined ? undefined : productNamed(product);
      // The guard keeps String() from turning a missing product into the text "undefined". A
      // product found here must have at least one size.
      const variation = sold && String(sold.sizes[0]!.id);
      const entry = { general_name: name, weight, unit, product_id: sold && String(sold.id), variation_id: variation };
      // Keys count from 1, and each holds a list of one entry. The shop's title goes into name,
      // while general_name keeps the recipe's own wording.
      return [`ingredient_${index + 1}`, [{ ...entry, origin_product_id: entry.product_id, name: sold?.title }]];
    }),
  );

/** As its page shows it, and as the edit form reads it. */
export const recipeDetail = (call: Call, recipe: Recipe): RecipeDetail & Record<string, unknown> => {
  const item = recipeItem(call, recipe);
  // The list form always sets the rating, which is why the assertion holds.
  const reviewers = item.field_five_start_rating!.vote_count;
  return {
    ...item,
    field_thumbnail: {
      ...item.field_thumbnail,
      ex_entity_id: fileIdOf(recipe.picture),
    } as RecipeItem['field_thumbnail'],
    body: recipe.body,
    entity_moderation_state: recipe.state,
    recipe_cooked: { is_cooked: Number(isMarked(call, 'recipe_cooked', recipe.id)) },
    content_liked: { is_liked: Number(isMarked(call, 'content_like', recipe.id)) },
    counting: {
      number_of_like: Math.round(recipe.votes / 3) + countMarks(call, 'content_like', recipe.id),
      number_of_share: Math.round(recipe.votes / 9) + countMarks(call, 'social_interaction', recipe.id),
      number_of_review: countComments(call, 'tip', recipe.id),
      number_of_reviewer: reviewers,
    },
    field_cooking_level: termRecords(recipe.terms, 'cooking_level')[0],
    field_cuisine_types: termRecords(recipe.terms, 'cuisine_types')[0],
    field_n_r_dietary_preferences: termRecords(recipe.terms, 'dietary_preferences'),
    field_key_ingredients: termRecords(recipe.terms, 'key_ingredients'),
    field_mealtime: termRecords(recipe.terms, 'mealtime'),
    field_meal_type: termRecords(recipe.terms, 'meals_type'),
    field_cooking_method: termRecords(recipe.terms, 'cooking_method'),
    field_n_r_seasonal: termRecords(recipe.terms, 'seasonal')[0],
    field_n_r_trend_jacking: termRecords(recipe.terms, 'trend_jacking')[0],
    field_special_tags: termRecords(recipe.terms, 'special_tags'),
    field_n_r_serving: String(recipe.serves),
    field_n_r_prep_time: `${recipe.prep} minutes`,
    field_n_r_cook_time: `${recipe.cook} minutes`,
    field_n_r_ingredients: ingredients(recipe),
    field_directions: recipe.steps.map(({ text, media: files }) => ({
      field_p_d_description: text,
      field_p_d_media: files.map(upload),
    })),
  };
};
