/*
 * Finds products and groups them for the shop: rows, search, categories, brands and favourites.
 * `findProducts` is the common source: it reads filters and order from the query, and the rows and
 * category groups build on its result, so a query such as `store` narrows them as well. Products
 * turn into records last, after cutting to a page or a few items. Category and brand are linked to
 * products by name, while clients ask for them by `tid`.
 */
import { found, page, signedIn } from '../answers';
import type { Product } from '../data/products';
import { brands, categories } from '../data/shop';
import { markedBy } from '../marks';
import { productRecord, products as all, storeOf } from '../records/product';
import type { Call, Routes } from '../routes';
import { hasWords } from '../hasWords';

/**
 * A missing id matches nothing, since `String(product.id)` is never undefined.
 */
const find = ({ world }: Call, id?: string) => found(all(world).find((product) => String(product.id) === id));

const records = (call: Call, list: Product[]) => list.map((product) => productRecord(call, product));

/**
 * Pages before building records, so only the products of the page are converted.
 */
const listed = (call: Call, list: Product[]) => {
  const { results, pager } = page(list, call.query);
  return { results: records(call, results), pager };
};

/**
 * The `!` here and in `brandOf` relies on the data: a product whose category or brand name is not
 * in the shop lists would break the filters that read `tid` or `parent`.
 */
const categoryOf = ({ category }: Product) => categories.find(({ name }) => name === category)!;
const brandOf = ({ brand }: Product) => brands.find(({ name }) => name === brand)!;

/** All values of `field[0]`, `field[1]` ..., or of the plain `field`. */
const values = ({ query }: Call, field: string) =>
  [...query].filter(([name, value]) => value && name.replace(/\[\d*\]$/, '') === field).map(([, value]) => value);

/**
 * The price order looks at the first size only, so every product needs at least one and cheaper
 * later sizes do not count.
 */
const ORDERS: Record<string, (one: Product, other: Product) => number> = {
  best_seller: (one, other) => other.votes - one.votes,
  sort_currency_price: (one, other) => one.sizes[0]!.price - other.sizes[0]!.price,
};

/**
 * Gives the products that fit the query, in the order it asks for. The array is new on each call,
 * which is why callers may sort or reverse it without touching the world's list.
 */
export const findProducts = (call: Call) => {
  const { query, world } = call;
  // Values within one filter are alternatives, while the filters have to hold together: categories
  // 1 and 2 with brand 5 finds products of brand 5 in either category. A filter without values
  // lets everything through.
  const asked: [string[], (product: Product) => string][] = [
    [values(call, 'field_product_category'), (product) => categoryOf(product).tid],
    [values(call, 'product_parent_category'), (product) => categoryOf(product).parent],
    [values(call, 'field_product_brand'), (product) => brandOf(product).tid],
    [values(call, 'store'), (product) => String(storeOf(product).id)],
  ];
  const fitting = all(world).filter(
    (product) =>
      hasWords(`${product.title} ${product.brand}`, query.get('word')) &&
      asked.every(([ids, idOf]) => ids.length === 0 || ids.includes(idOf(product))),
  );
  // An unknown or missing `sort_by` finds no order, and the products stay as stored.
  const order = ORDERS[query.get('sort_by') ?? ''];
  if (order) fitting.sort(order);
  // Only the price order can be turned round; `sort_order` has no effect on best sellers.
  return query.get('sort_by') === 'sort_currency_price' && query.get('sort_order') === 'DESC'
    ? fitting.reverse()
    : fitting;
};

/** A row of the shop's page: some of the products, of one store when the query names it. */
const row = (take: (products: Product[]) => Product[]) => (call: Call) =>
  records(call, take(findProducts(call)).slice(0, 10));

/**
 * Runs the query's filters for each category and drops categories that are left without products.
 */
const byCategory = (call: Call) =>
  categories
    .map(({ tid, name }) => ({ tid, name, of: findProducts(call).filter(({ category }) => category === name) }))
    .filter(({ of }) => of.length > 0);

/** Products: rows, search, their pages, favourites. */
export const products: Routes = {
  'GET /commerce/api/product/trending': row((list) => list.sort(ORDERS.best_seller)),
  'GET /commerce/api/product/featured': row((list) => list.filter((_, index) => index % 3 === 0)),
  'GET /commerce/api/product/new': row((list) => list.reverse()),
  'GET /commerce/api/search/product': (call) => listed(call, findProducts(call)),
  'GET /commerce/api/product/detail/:id': (call) => productRecord(call, find(call, call.params.id)),
  'GET /commerce/api/product/may-also-like/:id': (call) => {
    // The product itself is left out by its id, as it would otherwise turn up among its own
    // suggestions.
    const { id, category } = find(call, call.params.id);
    return records(
      call,
      all(call.world)
        .filter((one) => one.category === category && one.id !== id)
        .slice(0, 8),
    );
  },
  'GET /commerce/api/product/category/:id': (call) => {
    const category = found(categories.find(({ tid }) => tid === call.params.id));
    // Looks one level down: groups count when their category's parent is the one asked for, so
    // products directly in that category are not in the result.
    const below = byCategory(call).filter(
      ({ tid }) => categories.find((one) => one.tid === tid)?.parent === category.tid,
    );
    const result = below.map(({ tid, name, of }) => ({ tid, name, products: records(call, of.slice(0, 5)) }));
    return { result, category: { tid: category.tid, name: category.name } };
  },
  'GET /commerce/api/product/brand/:id': (call) => {
    const brand = found(brands.find(({ tid }) => tid === call.params.id));
    const result = byCategory(call).map(({ tid, name, of }) => ({
      tid,
      name,
      products: records(call, of.filter((product) => product.brand === brand.name).slice(0, 5)),
    }));
    // A second check for empty groups is needed, because `byCategory` dropped them before the
    // brand was applied. A category with products of other brands only would show up empty.
    return {
      result: result.filter(({ products: own }) => own.length > 0),
      brand: { tid: brand.tid, name: brand.name },
    };
  },
  'GET /commerce/api/product/filter/:type/:id': () => ({
    product_category: categories.filter(({ parent }) => parent).map(({ tid, name }) => ({ tid, name })),
    product_brand: brands.map(({ tid, name }) => ({ tid, name })),
  }),
  'GET /commerce/api/product/filter-name': (call) =>
    all(call.world)
      .filter(({ title }) => hasWords(title, call.query.get('title')))
      .slice(0, 20)
      .map(({ id, title }) => ({ product_id: String(id), title })),
  'GET /commerce/api/my-favorite/products': (call) => {
    // Favourites keep the order of the marks. An id without a product becomes an empty array,
    // which `flatMap` removes, so it leaves no gap.
    const ids = markedBy(call, 'favorite_product', signedIn(call));
    return listed(
      call,
      ids.flatMap((id) => all(call.world).find((one) => String(one.id) === id) ?? []),
    );
  },
};
