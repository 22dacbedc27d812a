/*
 * Reads single fields out of the recipes slice. The selectors return what the state holds without
 * copying or building anything, so a result changes identity only when the state's own field does.
 */
import type { RootState } from '../rootReducer';

export const RecipesSelector = {
  // Null is possible here, and the words may belong to articles, as both histories share this
  // field.
  getHistoriesSearch: ({ recipes }: RootState) => recipes.historiesRecipesSearch,
  getIsRecipeListNeedRefresh: ({ recipes }: RootState) => recipes.isNeedRefreshRecipeList,
  getKeywordSearch: ({ recipes }: RootState) => recipes.keywordSearch,
  getRecipesList: ({ recipes }: RootState) => recipes.recipesList,
  getRecipesSearch: ({ recipes }: RootState) => recipes.recipesSearch,
  getProductAddedToCart: ({ recipes }: RootState) => recipes.produtAddedToCart,
  getMoreRecipeData: ({ recipes }: RootState) => recipes.recipesMore,
  getLoadingRecipesAll: ({ recipes }: RootState) => recipes.loadingRecipesAll,
  getDataFilterRecipe: ({ recipes }: RootState) => recipes.dataFilterRecipe,
  // Undefined as long as no map has been stored.
  getDataFilterMapKeyRecipe: ({ recipes }: RootState) => recipes.dataFilterMapKey,
  getRecipeReviews: ({ recipes }: RootState) => recipes.recipeReview,
  getAnyProblem: ({ recipes }: RootState) => recipes.error,
};
