/*
 * Expands a compact table of shop sections, and the brands found on the products, into records
 * with string ids; the partner stores are written out in full. Ids are computed from positions as
 * the module loads, so the order of the table and of the products decides them.
 */
import { products } from './products';

interface Category {
  tid: string;
  name: string;
  /** The `tid` of the category above, or empty. */
  parent: string;
  icon: string;
}

const TREE = {
  'Everyday Cooking=pot-of-food':
    'Sauces=jar|Mixes=package|Pantry=cooked-rice|Noodles=steaming-bowl|Canned=canned-food',
  'Baking & Sweets=cupcake': 'Baking=bread|Dairy=glass-of-milk',
  'Chilled & Drinks=ice': 'Frozen=hot-dog|Drinks=hot-beverage',
};

const category = (text: string, id: number, parent = ''): Category => {
  const [name = '', icon = ''] = text.split('=');
  return { tid: String(id), name, parent, icon };
};

/**
 * 'Baking & Sweets' stands second and gets 1610; its entries Baking and Dairy get 1611 and 1612
 * with parent '1610'. A tenth entry would take the id of the next section.
 */
export const categories: Category[] = Object.entries(TREE).flatMap(([top, below], index) => {
  const id = 1600 + index * 10;
  return [category(top, id), ...below.split('|').map((text, place) => category(text, id + place + 1, String(id)))];
});

const ICONS = ['cook', 'fish', 'palm-tree', 'sheaf-of-rice', 'spoon', 'cow-face'];

/**
 * The set keeps brands in order of first appearance, so a new brand early in the products shifts
 * the ids after it. Icons repeat from the seventh brand on.
 */
export const brands = [...new Set(products.map(({ brand }) => brand))].map((name, index) => ({
  tid: String(1701 + index),
  name,
  icon: ICONS[index % ICONS.length]!,
}));

/** Partner stores and the brands that they sell. */
export const stores = [
  {
    id: 1,
    name: 'Tav Official Store',
    icon: 'convenience-store',
    brands: ['Tav', 'Kusinero'],
    followers: 18_240,
    months: 40,
  },
  {
    id: 2,
    name: 'Aling Nena’s Pantry',
    icon: 'basket',
    brands: ['Mayari', 'Isla Verde'],
    followers: 2_310,
    months: 14,
  },
  { id: 3, name: 'Dalampasigan Seafood', icon: 'fish', brands: ['Dalampasigan'], followers: 4_105, months: 22 },
  { id: 4, name: 'Bahay Gatas', icon: 'cow-face', brands: ['Bahay Gatas'], followers: 1_180, months: 5 },
];
