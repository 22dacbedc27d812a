import { formatMoney, NumberUtils } from './NumberUtils';
import { getProductPrice } from './prices';

test.each([
  ['1234.5', '₱1,234.50'],
  [1234.5, '₱1,234.50'],
  ['1234567.891', '₱1,234,567.89'],
  ['1.005', '₱1.01'],
  ['999.999', '₱1,000.00'],
  ['-1234.5', '₱-1,234.50'],
  ['0', '₱0.00'],
  [0, '₱0.00'],
  ['', '₱0.00'],
  [undefined, '₱0.00'],
  ['abc', '₱0.00'],
  [Infinity, '₱0.00'],
])('the price %p reads %s', (price, text) => {
  expect(formatMoney(price)).toBe(text);
});

test.each([
  [undefined, '0'],
  [7, '7'],
  [1000, '1000'],
  [1001, '1.0k'],
  ['1290', '1.2k'],
  [9999, '9.9k'],
  [10_000, '10.0k'],
  ['99999', '99.9k'],
  [100_000, '100000'],
])('the count %p reads %s', (count, text) => {
  expect(NumberUtils.formatNumber(count)).toBe(text);
});

test.each([
  ['0%', false],
  ['15%', true],
  ['-10%', true],
  [20, true],
  ['', false],
  [undefined, false],
  ['free', false],
])('the discount %p counts: %p', (discount, counts) => {
  expect(NumberUtils.validDiscount(discount)).toBe(counts);
});

test('a campaign goes before the discount of the variation, and that before the plain price', () => {
  const variation = {
    commerce_entity_id: 1,
    price: 90,
    field_pd_variant_original_price: '100.00',
    product_variation_discount: '10%',
  };
  const campaign = { type: 'employee', price: '80', original_price: 100, discount: '-20%' };
  const ofVariation = {
    price: '90',
    originalPrice: '100.00',
    hasDiscount: true,
    discountPercent: '-10',
    discountType: 'product_discount',
  };
  const plain = { price: '90', originalPrice: '', hasDiscount: false, discountPercent: '', discountType: '' };

  expect(getProductPrice({ ...variation, field_campaign_pricing: campaign })).toEqual({
    price: '80',
    originalPrice: '100',
    hasDiscount: true,
    discountPercent: '-20',
    discountType: 'employee',
  });
  expect(getProductPrice({ ...variation, field_campaign_pricing: { ...campaign, discount: '0%' } })).toEqual(
    ofVariation,
  );
  expect(getProductPrice({ ...variation, field_campaign_pricing: { ...campaign, price: '' } })).toEqual(ofVariation);
  expect(getProductPrice({ ...variation, product_variation_discount: '0%' })).toEqual(plain);
  expect(getProductPrice(undefined)).toEqual({ ...plain, price: '' });
});

test('identifiers have their 36 characters, whatever is drawn', () => {
  expect(NumberUtils.nextUUID()).toMatch(/^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/);
});
