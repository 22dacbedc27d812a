/**
 * Flag names, offered both as constants and as a type.
 */
export const FlagType = {
  Cooked: 'cooked',
  RecipeCooked: 'recipe_cooked',
  ContentSave: 'content_save',
} as const;
export type FlagType = (typeof FlagType)[keyof typeof FlagType];
