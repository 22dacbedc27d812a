/*
 * Reads the recipe folders, uploads and last problem out of the store's `myRecipe` slice.
 */
import type { RootState } from '../rootReducer';

export const MyRecipeSelector = {
  getMyRecipeFolders: ({ myRecipe }: RootState) => myRecipe.recipeFolders,
  getMyUploadedRecipes: ({ myRecipe }: RootState) => myRecipe.uploadedRecipes,
  getMyRecipePorblem: ({ myRecipe }: RootState) => myRecipe.error,
};
