import { page } from './page';

/** The cart of the web shop. Every message that a cart sends to the app has its button here. */
export const cartPage = page(
  'Cart',
  `<header>
  <button data-say="GO_BACK">Leave cart</button>
  <button data-say="BACK_TO_SHOP">Shop</button>
  <button data-say="BACK_TO_HOME">Home</button>
</header>
<h1>Your cart</h1>
<small id="who"></small>
<ul id="lines"></ul>
<p id="voucher"></p>
<p><button id="vouchers">My vouchers</button> <button data-say="SWITCH_PAGE_FAVORITE">My favourites</button></p>
<a class="button main" id="pay" hidden>Check out</a>
<p><small><a id="stranger">An offer from somebody else</a></small></p>`,
  `
const who = document.getElementById('who');
const isMember = !!stored('access_token');
who.textContent = isMember ? 'Signed in as ' + stored('aliasUser') : stored('guest_token') ? 'Guest' : 'Nobody is signed in';
if (!credentials()) tell('WEBVIEW_READY');

const code = stored('arrVoucher');
if (code) document.getElementById('voucher').textContent = 'Voucher ' + code + ' applied';
document.getElementById('vouchers').onclick = () =>
  tell('GO_TO_MY_VOUCHER', { arrVoucher: { promo: [], voucher: code ? [code] : [] }, arrayVoucherMapping: [] });

// Another name of this machine is another origin: its pages are strangers to the app.
const strange = (path) =>
  location.protocol + '//' + (location.hostname === 'localhost' ? '127.0.0.1' : 'localhost') + ':' + location.port + path;
document.getElementById('stranger').href = strange('/site/stranger');

const step = (type, line, quantity) => async () => {
  const cart = await ask('POST', 'cart', { id: line.id, quantity });
  show(cart);
  tell(type, { totalQuantity: cart.totalQuantity });
};
const row = (line) => {
  const open = element('a', { href: '#', textContent: line.title });
  open.onclick = (event) => {
    event.preventDefault();
    tell('ITEM_PRODUCT_DETAIL', { itemId: line.productId });
  };
  const heart = element('button', { textContent: line.isFavorite ? 'Saved' : 'Save', ariaLabel: 'Favourite' });
  heart.onclick = async () => {
    line.isFavorite = (await ask('POST', 'favorite', { id: line.productId })).isFavorite;
    heart.textContent = line.isFavorite ? 'Saved' : 'Save';
    tell(line.isFavorite ? 'ADD_FAVORITE' : 'REMOVE_FAVORITE_DONE', { prodID: line.productId });
  };
  const button = (name, text, type, quantity) =>
    element('button', { ariaLabel: name, textContent: text, onclick: step(type, line, quantity) });
  return element('li', {},
    element('span', {}, open, element('br'), element('small', { textContent: line.size + ', ' + peso(line.price) })),
    ...(isMember ? [heart] : []),
    button('Decrease', '−', 'DECREASE_CART_QUANTITY', line.quantity - 1),
    String(line.quantity),
    button('Increase', '+', 'INCREASE_CART_QUANTITY', line.quantity + 1),
    button('Remove', '×', 'UPDATE_ITEMS_QUANTITY', 0));
};
const show = ({ lines, total }) => {
  document.getElementById('lines').replaceChildren(
    ...(lines.length ? lines.map(row) : [element('li', { textContent: 'Nothing here yet.' })]));
  const pay = document.getElementById('pay');
  pay.hidden = lines.length === 0;
  pay.textContent = 'Check out ' + peso(total);
  pay.href = strange('/site/payment?amount=' + total + '&back=' + encodeURIComponent(location.origin + '/site/cart/paid'));
};
if (credentials()) ask('GET', 'cart').then(show);`,
);
