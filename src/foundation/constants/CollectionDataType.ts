/** The vocabularies of the content service, by the names it gives them. */
export const CollectionDataType = {
  INGREDIENT_UNIT: 'unit',
  CUISINE: 'cuisine_types',
  DIETARY_PREFERENCES: 'dietary_preferences',
  INGREDIENTS: 'key_ingredients',
  COOKING_LEVEL: 'cooking_level',
  MEALTIME: 'mealtime',
  MEAL_TYPE: 'meals_type',
  COOKING_METHOD: 'cooking_method',
  SEASONAL: 'seasonal',
  TREND_JACKING: 'trend_jacking',
} as const;
export type CollectionDataType = (typeof CollectionDataType)[keyof typeof CollectionDataType];
