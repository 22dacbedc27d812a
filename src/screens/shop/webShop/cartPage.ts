/*
 * Turns the voucher parameters into the cart's address and into a script for its local storage.
 * Both use the same names and JSON texts from `listed`. The script reloads the page only after a
 * change, so the run after the reload finds equal values and stops.
 */
import { AppConstants } from '@/foundation/constants/AppConstants';
import { scriptLiteral } from '@/foundation/helpers/WebviewHelper';
import type { ShoppingCartParams } from '@/navigation/routeParams';

/**
 * Missing lists are skipped, but an empty one is kept as "[]". The promo codes ["A"] become the
 * pair `arrVoucherPromoSuccess` and '["A"]'.
 */
const listed = ({ appliedPromoCodes, appliedVouchers, arrayVoucherMapping }: ShoppingCartParams) =>
  Object.entries({
    arrVoucherPromoSuccess: appliedPromoCodes,
    arrVoucherSuccess: appliedVouchers,
    arrayVoucherMapping,
  }).flatMap(([name, list]) => (list ? [[name, JSON.stringify(list)] as const] : []));

/**
 * The JSON has to be encoded for the address: '["A"]' becomes "%5B%22A%22%5D".
 */
export const cartAddress = (params: ShoppingCartParams) =>
  `${AppConstants.URL_SHOPPING_CART}?${listed(params)
    .map(([name, list]) => `${name}=${encodeURIComponent(list)}`)
    .join('&')}`;

/** Hands the chosen vouchers to the cart and takes back those of an earlier visit. */
export const voucherScript = (params: ShoppingCartParams) => `
(function (values) {
  var hasChanged = false;
  ['arrVoucher', 'arrVoucherPromoSuccess', 'arrVoucherSuccess', 'arrayVoucherMapping'].forEach(function (key) {
    var value = key in values ? values[key] : null;
    if (localStorage.getItem(key) === value) return;
    hasChanged = true;
    if (value === null) localStorage.removeItem(key);
    else localStorage.setItem(key, value);
  });
  if (hasChanged) location.reload();
})(${scriptLiteral(Object.fromEntries([...(params.code ? [['arrVoucher', params.code]] : []), ...listed(params)]))});`;
