/*
 * Serves the pages of the web shop and the cart, favorite and order data behind them. The cart
 * holds just size ids and quantities; `cartRecord` looks up products and prices anew on each
 * request, and placing an order stores that result as an `Order` and empties the cart. Orders live
 * per world and are shared by all members, so the list route filters them by owner.
 */
import { html, signedIn } from '../answers';
import { daysAgo } from '../dates';
import { clearMark, isMarked, setMark } from '../marks';
import { cartPage } from '../pages/cartPage';
import { homePage, orderPage, ordersPage } from '../pages/orderPages';
import { paidPage, paymentPage, strangerPage } from '../pages/paymentPages';
import { products } from '../records/product';
import type { Call, Routes } from '../routes';
import { kept } from '../world';
import { cartOf } from './cart';

/**
 * One size of a product in a cart or order: `id` is that of the size, `productId` that of the
 * product, and `price` is for a single piece after discount.
 */
interface Line {
  id: string;
  productId: number;
  title: string;
  size: string;
  price: number;
  quantity: number;
  isFavorite: boolean;
}

interface Order {
  id: number;
  /** The member; guests have no list of orders. */
  owner?: number;
  date: string;
  total: number;
  lines: Line[];
}

const costOf = (lines: Line[]) => lines.reduce((total, { price, quantity }) => total + price * quantity, 0);

/**
 * Yields an empty list when no product has a size with this id, so such a cart entry disappears
 * from lines and totals. `parseInt` reads the leading digits of the discount: a price of 200 with
 * "15%" becomes 200 * (1 - 0.15) = 170.
 */
const lineOf = (call: Call, id: string, quantity: number): Line[] =>
  products(call.world).flatMap((product) =>
    product.sizes
      .filter((size) => String(size.id) === id)
      .map(({ size, unit, price, discount }) => ({
        id,
        productId: product.id,
        title: product.title,
        size: `${size} ${unit}`,
        price: price * (1 - Number.parseInt(discount || '0', 10) / 100),
        quantity,
        isFavorite: isMarked(call, 'favorite_product', product.id),
      })),
  );

const cartRecord = (call: Call) => {
  const lines = [...cartOf(call)].flatMap(([id, quantity]) => lineOf(call, id, quantity));
  const totalQuantity = lines.reduce((total, { quantity }) => total + quantity, 0);
  return { lines, total: costOf(lines), totalQuantity };
};

/**
 * Seeds two past orders for member 1, made from the first two products, unless the world starts
 * empty.
 */
const orders = kept((world): Order[] => {
  if (world.start === 'empty') return [];
  const [one, two] = products(world);
  // There is no request while seeding, so a call with nothing but the world is passed; whatever
  // `lineOf` comes to read from the call has to cope with that.
  const line = (product: typeof one, quantity: number) =>
    lineOf({ world } as Call, String(product!.sizes[0]!.id), quantity);
  return [
    { id: 50_817, owner: 1, days: 9, lines: [...line(one, 2), ...line(two, 1)] },
    { id: 50_221, owner: 1, days: 40, lines: line(two, 4) },
  ].map(({ days, ...order }) => ({
    ...order,
    date: daysAgo(days).slice(0, 10),
    total: costOf(order.lines),
  }));
});

/** The web shop as it runs inside the app: its pages, and what they ask for with the tokens that the app hands over. */
export const webShop: Routes = {
  'GET /site': () => html(homePage),
  'GET /site/cart': () => html(cartPage),
  'GET /site/cart/paid': () => html(paidPage),
  'GET /site/payment': () => html(paymentPage),
  'GET /site/stranger': () => html(strangerPage),
  'GET /site/user-profile/my-order': () => html(ordersPage),
  'GET /site/user-profile/my-order/:id': () => html(orderPage),

  'GET /site/api/cart': cartRecord,
  'POST /site/api/cart': (call) => {
    const { id, quantity } = call.body as { id: string; quantity: number };
    // The quantity replaces the old one and is not added to it; zero or less removes the entry.
    if (quantity > 0) cartOf(call).set(id, quantity);
    else cartOf(call).delete(id);
    return cartRecord(call);
  },
  'POST /site/api/favorite': (call) => {
    const member = signedIn(call);
    const change = isMarked(call, 'favorite_product', call.body.id) ? clearMark : setMark;
    change(call, 'favorite_product', call.body.id, member);
    return { isFavorite: change === setMark };
  },
  'GET /site/api/orders': (call) => {
    const { id } = signedIn(call);
    return orders(call.world).filter(({ owner }) => owner === id);
  },
  'POST /site/api/orders': (call) => {
    const { lines, total } = cartRecord(call);
    // The lines and total are those computed at this moment, so later price changes leave the
    // order as it is. Ids count up from the list's length: with the two seeded orders the first
    // new one is 51,002.
    const order = {
      id: 51_000 + orders(call.world).length,
      owner: call.member?.id,
      date: daysAgo(0).slice(0, 10),
      total,
      lines,
    };
    // New orders go to the front, which keeps the list newest first.
    orders(call.world).unshift(order);
    cartOf(call).clear();
    return order;
  },
};
