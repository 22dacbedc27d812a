/** One term of a vocabulary. Its id never changes, so records can name it. */
export interface Term {
  id: number;
  vocabulary: Vocabulary;
  name: string;
  /** An icon of the picture set. */
  icon?: string;
  description?: string;
}

// "Name=icon" or "Name: description". Names are unique over all vocabularies: sample records name their terms by them.
const TERMS = {
  recipe_category:
    'Chicken=poultry-leg|Pork=bacon|Beef=cut-of-meat|Seafood=shrimp|Vegetables=leafy-green|Noodles & Rice=steaming-bowl|Soups & Stews=pot-of-food|Desserts=custard|Breakfast=cooking|Party Food=party-popper|Snacks=cookie',
  article_category:
    'Kitchen Tips=light-bulb|Food Culture=cooked-rice|Healthy Living=green-salad|Baking=cupcake|Budget Meals=money-bag|Celebrations=party-popper',
  cuisine_types:
    'Filipino=cooked-rice|Chinese=dumpling|Japanese=sushi|Korean=steaming-bowl|Italian=spaghetti|American=hamburger|Spanish=shallow-pan-of-food|Thai=curry-rice',
  key_ingredients:
    'Chicken meat=chicken|Pork meat=pig-face|Beef meat=cow-face|Fish=fish|Shrimp=shrimp|Eggs=egg|Tofu=beans|Leafy greens=leafy-green|Rice=cooked-rice|Noodles=spaghetti|Coconut=coconut|Potato=potato',
  dietary_preferences:
    'No pork=pig-face|No beef=cow-face|No seafood=crab|Vegetarian=green-salad|Low sugar=candy|Low salt=salt|Dairy-free=glass-of-milk|Nut-free=peanuts',
  cooking_level:
    'Beginner: I can boil water and fry an egg|Home cook: I cook most days and follow recipes|Skilled: I cook without a recipe|Expert: Friends ask me for advice',
  mealtime: 'Almusal|Tanghalian|Merienda|Hapunan',
  meals_type: 'Appetizer|Main dish|Side dish|Dessert|Drink',
  cooking_method: 'Braised|Grilled|Fried|Steamed|Boiled|Baked|Stir-fried|No cooking',
  seasonal: 'Christmas|Holy Week|Rainy season|Summer|Fiesta',
  trend_jacking: 'Air fryer|One pot|Three ingredients|Baon ideas',
  unit: 'pc|g|kg|ml|L|cup|tbsp|tsp|clove|pack|can|slice|stalk|thumb',
  special_tags: 'Quick & Easy|Kid Favorite|Budget-friendly|Comfort Food|Pang-negosyo|Healthy|Spicy|Crispy',
  tags: 'How-to|Storage|Regional food|Ingredients|Food safety|Heritage|Planning|Nutrition|Sweets|Noche Buena|Tools|Zero waste',
  delete_reason:
    'I no longer cook with the app|I get too many messages|I have another account|I worry about my data|Something else',
} as const;

/**
 * Follows the keys of TERMS, so a new vocabulary there extends this type by itself.
 */
export type Vocabulary = keyof typeof TERMS;

/**
 * The order of the keys sets the hundreds of the term ids. Put a new vocabulary last, or the ids
 * of those behind it move.
 */
export const VOCABULARIES = Object.keys(TERMS) as Vocabulary[];

/**
 * Beef is third in the first vocabulary and gets 103; Filipino opens the third and gets 301. New
 * terms belong at the end of their string, because an insertion renumbers the rest, and a
 * hundredth term would run into the next vocabulary's range.
 */
export const terms: Term[] = VOCABULARIES.flatMap((vocabulary, group) =>
  TERMS[vocabulary].split('|').map((text, index) => {
    const [, name = text, mark, rest] = /^(.*?)(=|: )(.*)$/.exec(text) ?? [];
    return {
      id: (group + 1) * 100 + index + 1,
      vocabulary,
      name,
      icon: mark === '=' ? rest : undefined,
      description: mark === ': ' ? rest : undefined,
    };
  }),
);

/**
 * Compares as text, so 103 and '103' find the same term; an unknown id gives undefined.
 */
export const termOf = (id: unknown) => terms.find((term) => String(term.id) === String(id));

/** The ids of "Chicken, Filipino, Braised". */
export const termIds = (names: string) =>
  names.split(', ').map((name) => {
    // The match is exact, including case, and a name that contains a comma and a space could not
    // be found.
    const term = terms.find((one) => one.name === name);
    // Stops at a misspelt name, or at an empty list, instead of passing on a missing id.
    if (!term) throw new Error(`No vocabulary knows "${name}"`);
    return term.id;
  });
