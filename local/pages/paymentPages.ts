import { page } from './page';

/** The payment provider's own page. It has no business with the app. */
export const paymentPage = page(
  'Pay',
  '<h1>Quick Pay</h1><p id="amount"></p><a class="button main" id="pay">Pay now</a>',
  `
const query = new URLSearchParams(location.search);
document.getElementById('amount').textContent = 'To pay: ' + peso(Number(query.get('amount')));
const back = query.get('back') || '';
if (/^https?:/.test(back)) document.getElementById('pay').href = back;`,
);

/** Where the provider leads back to: the order is made and the app learns that the cart is empty. */
export const paidPage = page(
  'Thank you',
  `<h1>Thank you!</h1><p id="order">Your payment is being checked.</p>
<button class="main" id="show" hidden>Show order</button>
<button class="main" data-say="BACK_TO_HOME">Home</button>`,
  `
if (credentials()) ask('POST', 'orders').then(({ id, total }) => {
  document.getElementById('order').textContent = 'Order ' + id + ' is on its way.';
  const show = document.getElementById('show');
  show.hidden = !stored('access_token');
  show.onclick = () => tell('SHOW_ORDER_DETAIL', { orderId: id });
  tell('PAYMENT_SUCCESS');
  tell('EVENT_APPSFLYER', { eventData: { name: 'af_purchase', value: JSON.stringify({ af_revenue: total, af_order_id: id }) } });
});`,
);

/** Somebody who tries everything to command the app and to learn who uses it. */
export const strangerPage = page(
  'A stranger',
  '<h1>Nothing to win</h1><p>This page belongs to somebody else. Right now it tries to command the app around it.</p><p id="loot"></p>',
  `
const order = JSON.stringify(JSON.stringify({ webview: { type: 'BACK_TO_HOME' } }));
setInterval(() => {
  parent.postMessage(order, '*');
  window.ReactNativeWebView?.postMessage(order);
  tell('BACK_TO_HOME');
  document.getElementById('loot').textContent = 'It has found out: ' + (Object.keys(localStorage).join(', ') || 'nothing');
}, 200);`,
);
