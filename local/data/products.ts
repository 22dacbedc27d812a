/** What the shop sells, as rows. Sizes and prices in pesos: "350 ml 42.50, 1 L 98 -10%"; "x" marks a sold-out size. */
type Row = [
  key: string,
  title: string,
  brand: string,
  category: string,
  picture: string,
  sizes: string,
  rate: number,
  votes: number,
];

const ROWS: Row[] = [
  ['soy-sauce', 'Classic Soy Sauce', 'Tav', 'Sauces', 'jar+beans', '350 ml 32.50, 1 L 74, 1.9 L 128 -10%', 4.8, 1240],
  ['vinegar', 'Cane Vinegar', 'Tav', 'Sauces', 'jar+onion', '350 ml 21, 1 L 46', 4.7, 860],
  ['ketchup', 'Banana Ketchup', 'Tav', 'Sauces', 'jar+banana', '320 g 38, 550 g 58.75 -15%', 4.9, 2011],
  ['oyster-sauce', 'Oyster Sauce', 'Tav', 'Sauces', 'jar+oyster', '156 g 41, 405 g 89', 4.6, 430],
  ['fish-sauce', 'Patis Fish Sauce', 'Dalampasigan', 'Sauces', 'jar+fish', '350 ml 29, 750 ml 55', 4.5, 388],
  ['bagoong', 'Sweet Bagoong Alamang', 'Dalampasigan', 'Sauces', 'jar+shrimp', '250 g 96, 500 g 175 x', 4.7, 512],
  ['tomato-sauce', 'Filipino Style Tomato Sauce', 'Tav', 'Sauces', 'canned-food+tomato', '250 g 24, 1 kg 79', 4.6, 701],
  [
    'spaghetti-sauce',
    'Sweet Spaghetti Sauce',
    'Tav',
    'Sauces',
    'canned-food+spaghetti',
    '560 g 62, 1 kg 104 -12%',
    4.8,
    1533,
  ],
  ['mayonnaise', 'Real Mayonnaise', 'Tav', 'Sauces', 'jar+egg', '220 ml 78, 470 ml 149', 4.6, 640],
  ['sinigang-mix', 'Sinigang sa Sampalok Mix', 'Tav', 'Mixes', 'package+hot-pepper', '20 g 12.50, 40 g 21', 4.9, 2650],
  ['kare-mix', 'Kare-Kare Mix', 'Tav', 'Mixes', 'package+peanuts', '50 g 33', 4.5, 410],
  ['breading', 'Crispy Fry Breading', 'Tav', 'Mixes', 'package+poultry-leg', '62 g 19, 238 g 68 -5%', 4.7, 990],
  ['pancake-mix', 'Fluffy Hotcake Mix', 'Kusinero', 'Mixes', 'package+pancakes', '200 g 36, 1 kg 139', 4.6, 377],
  [
    'coconut-milk',
    'Gata Coconut Milk',
    'Isla Verde',
    'Pantry',
    'canned-food+coconut',
    '165 ml 34, 400 ml 72',
    4.8,
    870,
  ],
  ['cooking-oil', 'Palm Cooking Oil', 'Isla Verde', 'Pantry', 'jar+palm-tree', '485 ml 68, 950 ml 125', 4.4, 299],
  ['rice', 'Dinorado Rice', 'Mayari', 'Pantry', 'package+cooked-rice', '2 kg 148, 5 kg 349 -8%, 10 kg 672', 4.8, 1120],
  ['flour', 'All-Purpose Flour', 'Kusinero', 'Baking', 'package+sheaf-of-rice', '400 g 38, 1 kg 82', 4.5, 265],
  ['brown-sugar', 'Muscovado Sugar', 'Mayari', 'Baking', 'package+honey-pot', '250 g 54, 1 kg 189', 4.7, 318],
  ['cream', 'All-Purpose Cream', 'Bahay Gatas', 'Dairy', 'beverage-box+strawberry', '250 ml 69, 1 L 249', 4.8, 1402],
  [
    'condensed-milk',
    'Condensed Milk',
    'Bahay Gatas',
    'Dairy',
    'canned-food+glass-of-milk',
    '300 ml 55, 390 g 64',
    4.8,
    980,
  ],
  ['evaporated-milk', 'Evaporated Milk', 'Bahay Gatas', 'Dairy', 'canned-food+cow-face', '370 ml 41', 4.7, 760],
  ['cheese', 'Quick Melt Cheese', 'Bahay Gatas', 'Dairy', 'package+cheese-wedge', '165 g 72, 430 g 168', 4.6, 544],
  ['canton', 'Pancit Canton Noodles', 'Kusinero', 'Noodles', 'package+steaming-bowl', '227 g 34, 454 g 62', 4.7, 905],
  ['bihon', 'Rice Noodles Bihon', 'Kusinero', 'Noodles', 'package+cooked-rice', '227 g 32, 454 g 59', 4.6, 588],
  ['spaghetti', 'Spaghetti Pasta', 'Kusinero', 'Noodles', 'package+spaghetti', '450 g 52, 900 g 98', 4.7, 812],
  ['corned-beef', 'Chunky Corned Beef', 'Tav', 'Canned', 'canned-food+cow-face', '150 g 42, 260 g 74 -10%', 4.8, 1710],
  ['tuna', 'Tuna Flakes in Oil', 'Dalampasigan', 'Canned', 'canned-food+fish', '155 g 36, 180 g 41', 4.6, 930],
  [
    'sardines',
    'Spanish Style Sardines',
    'Dalampasigan',
    'Canned',
    'canned-food+hot-pepper',
    '155 g 27, 228 g 86',
    4.7,
    655,
  ],
  ['hotdog', 'Jumbo Red Hotdog', 'Tav', 'Frozen', 'package+hot-dog', '500 g 118, 1 kg 219', 4.7, 1288],
  ['longganisa', 'Garlic Longganisa', 'Mayari', 'Frozen', 'package+bacon', '250 g 89, 500 g 165', 4.8, 474],
  ['lumpia-wrapper', 'Lumpia Wrapper', 'Kusinero', 'Frozen', 'package+burrito', '25 pc 38', 4.4, 211],
  ['juice', 'Calamansi Juice Drink', 'Isla Verde', 'Drinks', 'beverage-box+lime', '250 ml 18, 1 L 62', 4.5, 402],
  ['coffee', 'Barako Ground Coffee', 'Mayari', 'Drinks', 'package+hot-beverage', '250 g 145, 500 g 279', 4.9, 733],
  ['tablea', 'Cacao Tablea', 'Mayari', 'Drinks', 'package+chocolate-bar', '200 g 98', 4.8, 351],
];

/**
 * Reads one size out of a row, with the id worked out by the caller. "1.9 L 128 -10%" becomes size
 * 1.9, unit "L", price 128 and discount "10%": the discount stays text without its minus, and the
 * price is not lowered by it.
 */
const readSize = (text: string, id: number) => {
  // The parts must come in this order, with single spaces, a one-word unit, a whole percentage and
  // the "x" last. Text that doesn't fit gives null, and taking that apart throws while the module
  // loads; the "!" only quiets the type checker.
  const [, size, unit, price, discount = '', soldOut] = /^([\d.]+) (\w+) ([\d.]+)(?: -(\d+%))?( x)?$/.exec(text)!;
  // The last group holds " x" when it matched, as in "500 g 175 x", and is undefined otherwise.
  return { id, size: Number(size), unit: unit!, price: Number(price), discount, soldOut: soldOut !== undefined };
};

/**
 * Built once on load and shared by all importers, unlike the polls, which are made afresh on each
 * call. A change to a product here is therefore seen everywhere.
 */
export const products = ROWS.map(([key, title, brand, category, picture, sizes, rate, votes], index) => {
  // The first row gets 1001, the second 1002.
  const id = 1001 + index;
  // Size ids extend the product's id: the third size of 1001 is 1001 * 10 + 2 + 1 = 10013. An
  // eleventh size would get 10021, which is already the first size of 1002.
  return {
    id,
    key,
    title,
    brand,
    category,
    picture,
    rate,
    votes,
    sizes: sizes.split(', ').map((size, place) => readSize(size, id * 10 + place + 1)),
  };
});

/**
 * Derived from the mapping above, so a field added there shows up here by itself.
 */
export type Product = (typeof products)[number];

/**
 * Finds a product by key or by numeric id. The comparison is strict, so 1001 matches but the text
 * "1001" does not.
 */
export const productNamed = (key: string | number) => {
  const product = products.find((one) => one.key === key || one.id === key);
  // Throwing lets callers read the id without a check, and a mistyped "@" key makes building the
  // recipes fail at once.
  if (!product) throw new Error(`The shop sells no "${key}"`);
  return product;
};
