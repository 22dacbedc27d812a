/*
 * Translates what happens in the app into named events for the attribution service. The trigger
 * methods take products or plain values, pick prices and SKUs through small shared functions, and
 * hand one flat record to `attribution.logEvent`. Events from the web shop take another path:
 * their name must be a key of `WEB_EVENTS`, whose entry says which field of the page's data fills
 * which value. The customer id is set and replaced by the two session methods.
 */
import { attribution } from '@/platform/attribution';

import { AppsflyerEventType as Event } from '../constants/AppsflyerEventType';
import type { EntityId } from '../records/paging';
import type { Product } from '../records/shop';

/** What a page of the web shop tells about an event. */
export type AttributionEventData = Partial<Record<string, unknown>>;

type TrackedProduct = Pick<Product, 'title' | 'field_product_sku' | 'field_product_category' | 'variations'>;

const REGISTRATION_METHODS: Record<string, string> = {
  apple: 'AppleID',
  fb: 'Facebook',
  google: 'Google',
  password: 'Email and phone number',
  tiktok: 'Tiktok',
};

/**
 * Keys are the values to send, the names on the right are fields of the page's data. One field may
 * fill two values: an `orderId` of 7 becomes both `af_order_id` and `af_receipt_id`.
 */
const PURCHASE = {
  af_revenue: 'grandTotal',
  af_price: 'subTotal',
  af_content: 'prodSku',
  af_content_id: 'prodSku',
  af_content_type: 'cateProd',
  af_currency: 'currency',
  af_quantity: 'quantity',
  af_order_id: 'orderId',
  af_receipt_id: 'orderId',
};

/** The events that the web shop may report, and which of its fields each value comes from. */
const WEB_EVENTS: Record<string, Record<string, string>> = {
  [Event.BeginPurchase]: {
    af_price: 'totalPrice',
    af_content_id: 'listProductsSku',
    af_content_type: 'listProductsCategory',
    af_currency: 'productCurrency',
    af_quantity: 'totalNumberItemsInCart',
  },
  [Event.FirstPurchaseCompleted]: PURCHASE,
  [Event.PurchaseCompleted]: PURCHASE,
  [Event.AddToCart]: {
    af_price: 'productPrice',
    af_content: 'productName',
    af_content_id: 'productSku',
    af_content_type: 'productCategory',
    af_currency: 'productCurrency',
    af_quantity: 'quantityAddToCart',
  },
  [Event.RemoveFromCart]: { af_content_id: 'productSku', af_content_type: 'productCategory' },
};

/**
 * The first variation speaks for the product. With no variation, or no price on it, the result is
 * the text '0', not a number.
 */
const priceOf = ({ variations }: TrackedProduct) => variations?.[0]?.price ?? '0';
/**
 * Flattens the variations in the order of the products: one with A and B followed by one with C
 * gives A, B, C. Products without variations add nothing, and a missing list gives an empty one.
 */
const skusOf = (products: readonly TrackedProduct[] = []) =>
  products.flatMap(({ variations }) => variations ?? []).map(({ sku }) => sku);

/**
 * Takes price and SKU from the same first variation, unlike the detail view, which sends the SKU
 * of the product itself.
 */
const chosen = (product: TrackedProduct) => ({
  af_price: priceOf(product),
  af_content_id: product.variations?.[0]?.sku ?? '',
  af_content_type: product.field_product_category ?? '',
  af_currency: 'PHP',
});

/** What the attribution service is told. Nothing here waits or fails. */
export const AppsflyerHelper = {
  registerAndroidUninstallToken: (token: string) => attribution.setUninstallToken(token),

  startUserSession: (userId: EntityId) => attribution.setCustomerUserId(String(userId)),
  /** From now on the device stands for itself. */
  endUserSession() {
    // The device id arrives later, so the customer id changes only then. The second callback
    // swallows a failed read, in which case nothing is set.
    attribution.getDeviceId().then(attribution.setCustomerUserId, () => undefined);
  },

  triggerUserRegister: (type: string) =>
    attribution.logEvent(Event.CompleteRegistration, { af_registration_method: REGISTRATION_METHODS[type] ?? '' }),
  triggerUserLogin: () => attribution.logEvent(Event.Login, {}),

  triggerSearchProduct: (keyword: string, products: readonly TrackedProduct[]) =>
    attribution.logEvent(Event.SearchProduct, { af_search_string: keyword, af_content_list: skusOf(products) }),
  triggerListProductView: (listType: string, products?: readonly TrackedProduct[]) =>
    attribution.logEvent(Event.RecordViewList, { af_content_type: listType, af_content_list: skusOf(products) }),
  triggerProductDetailView: (product: TrackedProduct) =>
    attribution.logEvent(Event.ViewProductDetail, {
      af_price: priceOf(product),
      af_content: product.title,
      af_content_id: product.field_product_sku,
      af_content_type: product.field_product_category,
      af_currency: 'PHP',
    }),
  triggerAddProductToWishlist: (product: TrackedProduct) => attribution.logEvent(Event.AddToWishList, chosen(product)),
  triggerAddProductToCart: (product: TrackedProduct, quantity: number) =>
    attribution.logEvent(Event.AddToCart, { ...chosen(product), af_content: product.title, af_quantity: quantity }),

  /** Events without a line above are none of the app's. */
  triggerEventFromWebview(name: string, data: AttributionEventData = {}) {
    // An own-key check, because a plain lookup of a name such as `toString` would return an
    // inherited function instead of nothing.
    const fields = Object.hasOwn(WEB_EVENTS, name) ? WEB_EVENTS[name] : undefined;
    if (!fields) return;
    // Walks the mapping, not the data, so fields without a mapping are dropped and a field that
    // the page left out yields its key with `undefined`.
    attribution.logEvent(
      name,
      Object.fromEntries(Object.entries(fields).map(([value, field]) => [value, data?.[field]])),
    );
  },
};
