/*
 * Builds the home page and the two order pages of the web shop as HTML strings. The order pages
 * fill their lists in the browser, with the helpers that `page` puts before their scripts, and
 * stay empty when no credentials are stored.
 */
import { page } from './page';

/**
 * The buttons need no handlers here: the shared click listener sends their `data-say` to the app.
 */
const HEADER = `<header>
  <button data-say="BACK_TO_SHOP">Shop</button>
  <button data-say="BACK_TO_CART">Cart</button>
  <button data-say="BACK_TO_HOME">Home</button>
</header>`;

export const homePage = page('Tav', '<h1>Tav</h1><p>The web site.</p><a href="/site/cart">Cart</a>');

export const ordersPage = page(
  'My orders',
  `${HEADER}<h1>My orders</h1><ul id="orders"></ul>`,
  `
if (credentials()) ask('GET', 'orders').then((orders) =>
  document.getElementById('orders').replaceChildren(...orders.map(({ id, total, date }) =>
    element('li', {},
      element('a', { href: '/site/user-profile/my-order/' + id, textContent: 'Order ' + id }),
      element('small', { textContent: date + ', ' + peso(total) })))));`,
);

/**
 * Takes the id from the last part of the address and picks that order from the full list. The
 * address gives text, hence the String() before comparing; an unknown id leaves the list empty.
 */
export const orderPage = page(
  'Order',
  `${HEADER}<h1 id="title">Order</h1><ul id="lines"></ul>`,
  `
const id = location.pathname.split('/').pop();
document.getElementById('title').textContent = 'Order ' + id;
if (credentials()) ask('GET', 'orders').then((orders) => {
  const order = orders.find((one) => String(one.id) === id);
  document.getElementById('lines').replaceChildren(...(order ? order.lines : []).map((line) =>
    element('li', {}, element('span', { textContent: line.quantity + ' × ' + line.title }), peso(line.price * line.quantity))));
});`,
);
