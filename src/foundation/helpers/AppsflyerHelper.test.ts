/*
 * Calls the helper against the web form of the attribution platform and reads back what it sent
 * from `device.log`. Each case compares pairs of event name and values, so the order and the
 * number of events count too.
 */
import { AppsflyerHelper } from './AppsflyerHelper';

jest.mock('@/platform/attribution', () => jest.requireActual('@/platform/attribution/index.web'));

const product = (...skus: string[]) => ({
  title: 'Soy sauce',
  field_product_sku: 'SOY',
  variations: skus.map((sku) => ({ sku, price: '55.00' })) as never,
});

/**
 * Empties the shared log in place first, so that the pairs hold only what this one call sent.
 */
const logged = (log: () => void) => {
  device.log.length = 0;
  log();
  return device.log.map(({ name, values }) => [name, values]);
};

test('products without a variation still have a price', () => {
  expect(logged(() => AppsflyerHelper.triggerProductDetailView(product()))).toEqual([
    ['af_content_view', expect.objectContaining({ af_price: '0', af_content_id: 'SOY' })],
  ]);
  expect(logged(() => AppsflyerHelper.triggerAddProductToCart(product(), 2))).toEqual([
    ['af_add_to_cart', expect.objectContaining({ af_price: '0', af_content_id: '', af_quantity: 2 })],
  ]);
});

test('a search names every variation that it found', () => {
  const found = [product('A', 'B'), product('C')];
  expect(logged(() => AppsflyerHelper.triggerSearchProduct('soy', found))).toEqual([
    ['af_search', { af_search_string: 'soy', af_content_list: ['A', 'B', 'C'] }],
  ]);
});

test('the web shop reports its own events and no others', () => {
  const send = (name: string) => logged(() => AppsflyerHelper.triggerEventFromWebview(name, { orderId: 7 }));
  expect(send('af_purchase')).toEqual([
    ['af_purchase', expect.objectContaining({ af_order_id: 7, af_receipt_id: 7, af_revenue: undefined })],
  ]);
  // A login is not among the events of the web shop, and `toString` exists on every plain object,
  // so a lookup that accepts inherited keys would find it.
  expect([...send('af_login'), ...send('toString')]).toEqual([]);
});
