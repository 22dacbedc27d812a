/*
 * Fetches recipes for shelves, search and detail screens, with their tips and replies, mostly from
 * the content service; counting a view goes to `IndentifyApi` instead. Chef recipes go through
 * `searchRecipes`, which fills in an order by title and hands over to `search`. There the `type`
 * argument is written after the query, so it wins over a type inside it. Calls that take an
 * optional page fall back to page 0 at the default size.
 */
import type { ResourceComment } from '@/foundation/records/comments';
import type { ResourceType } from '@/foundation/records/content';
import type { EntityId } from '@/foundation/records/paging';
import type {
  RecipeCategory,
  RecipeDetail,
  RecipeIngredientEntry,
  RecipeItem,
  RecipeFilterGroup,
} from '@/foundation/records/recipes';

import { toDone, toFirst, toPage, toRecord } from './answers';
import { ApiEndPoint } from './ApiEndPoint';
import { CmsApi, IndentifyApi } from './clients';
import { pathOf, type Query } from './http/addresses';
import { type PageRequest, pageQuery } from './pageQuery';

/**
 * Both featured shelves ask the same address, and `role1` tells them apart.
 */
const getFeatured = (by: 'tav' | 'community', page?: PageRequest) =>
  CmsApi.get(ApiEndPoint.getFeatureRecipes, { ...pageQuery(page), role1: by }).then(toPage<RecipeItem>);

/** What the members cook. */
export const recipeRequests = {
  // The categories come as a page too, so callers read them from `results`.
  getRecipesCategory: () => CmsApi.get(ApiEndPoint.getRecipesCategory).then(toPage<RecipeCategory>),
  // The answer is kept whole: the filter groups lie in `data`, next to `map_key`, and either can
  // be missing.
  getFilterRecipeData: () =>
    CmsApi.get(ApiEndPoint.getFilterRecipeData).then(
      toRecord<{ data?: RecipeFilterGroup[]; map_key?: Record<string, string> }>,
    ),

  /** The recipes that slide by at the top. */
  getRecipeCarousel: async () => {
    const { results } = toPage<{ field_carousel_items?: RecipeItem[] }>(
      await CmsApi.get(ApiEndPoint.getRecipeCarousel),
    );
    // Just the first result counts. With no results, or a first one without items, the carousel is
    // an empty list.
    return results[0]?.field_carousel_items ?? [];
  },
  /** The maker's own. */
  getFeatureRecipesRequest: (page?: PageRequest) => getFeatured('tav', page),
  getFeatureCommunityRecipesRequest: (page?: PageRequest) => getFeatured('community', page),
  // The query names no `sort_by`, so `searchRecipes` adds 'title' in ascending order. Without a
  // page this asks for type 'recipe', role 'chef', page 0 and the default size. Reaching for
  // `recipeRequests` inside its own definition works because the arrow runs after the object is
  // complete.
  getChefRecipesRequest: (page?: PageRequest) =>
    recipeRequests.searchRecipes('recipe', { ...pageQuery(page), role1: 'chef' }),
  // The size is fixed at 20, and its key starts with a capital, unlike the `items_per_page` of
  // `pageQuery`.
  getMoreRecipes: (page: number) =>
    CmsApi.get(ApiEndPoint.getMoreRecipes, { Items_per_page: 20, page }).then(toPage<RecipeItem>),
  getRecommendRecipeRequest: (page?: PageRequest) =>
    CmsApi.get(ApiEndPoint.getRecipeRecommendUser, pageQuery(page)).then(toPage<RecipeItem>),
  getGuestRecommendRecipeRequest: (page?: PageRequest) =>
    CmsApi.get(ApiEndPoint.getRecipeRecommendGuest, pageQuery(page)).then(toPage<RecipeItem>),
  // The product's id travels as `nid`.
  getRecipeRelatedProduct: (productId: EntityId) =>
    CmsApi.get(ApiEndPoint.getRecipeRelatedProduct, { nid: productId }).then(toPage<RecipeItem>),

  /** Recipes or articles, by word, filters and order: `search<ArticleItem>('article', { word })`. */
  search: <Item = RecipeItem>(type: ResourceType, query: Query) =>
    CmsApi.get(ApiEndPoint.searchRecipes, { ...query, type }).then(toPage<Item>),
  /** The same, by title unless the query names another order. */
  searchRecipes: <Item = RecipeItem>(type: ResourceType, query: Query) =>
    recipeRequests.search<Item>(type, query.sort_by ? query : { ...query, sort_order: 'ASC', sort_by: 'title' }),

  getRecipeDetail: (id: EntityId) =>
    CmsApi.get(pathOf(ApiEndPoint.getRecipeDetail, { id })).then(toFirst<RecipeDetail>),
  // Asks for the first ten at most; there is no way to ask for a further page.
  getRecipesRelated: (id: EntityId) =>
    CmsApi.get(pathOf(ApiEndPoint.getRecipesRelated, { id }), pageQuery({ itemsPerPage: 10 })).then(toPage<RecipeItem>),
  getRecipeTipTrick: (id: EntityId, page?: PageRequest) =>
    CmsApi.get(pathOf(ApiEndPoint.getRecipeTipTrick, { id }), pageQuery(page)).then(toPage<ResourceComment>),
  // The id goes into the path and the query is passed on as it is. No paging is filled in here,
  // unlike for the tips themselves, so a caller who wants a certain page must name it.
  getRepliesTip: (tipId: EntityId, query?: Query) =>
    CmsApi.get(pathOf(ApiEndPoint.getRepliesTip, { id: tipId }), query).then(toPage<ResourceComment>),
  /** The ingredients for another number of servings. */
  calculateServes: async (recipeId: EntityId, servings: number) => {
    // The service does the arithmetic. Its answer is unwrapped twice, first the body and then
    // `new_ingredient`, which holds lists of ingredients under string keys.
    const body = await CmsApi.post(ApiEndPoint.calculateServes, { recipe_id: recipeId, number_of_serving: servings });
    return toRecord<Record<string, RecipeIngredientEntry[]>>(
      toRecord<{ new_ingredient?: unknown }>(body).new_ingredient,
    );
  },

  /** A member's visit counts towards the points. */
  addRecipeViewCountRequest: (recipeId: EntityId) =>
    IndentifyApi.post(ApiEndPoint.addResourceViewCount, { entity_type: 'recipe', entity_id: recipeId }).then(toDone),
};
