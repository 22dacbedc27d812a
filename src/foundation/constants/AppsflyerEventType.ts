/** Names of the attribution events. */
export const AppsflyerEventType = {
  CompleteRegistration: 'af_complete_registration',
  Login: 'af_login',
  SearchProduct: 'af_search',
  ViewProductDetail: 'af_content_view',
  RecordViewList: 'af_list_view',
  AddToWishList: 'af_add_to_wishlist',
  AddToCart: 'af_add_to_cart',
  RemoveFromCart: 'remove_from_cart',
  BeginPurchase: 'af_initiated_checkout',
  PurchaseCompleted: 'af_purchase',
  FirstPurchaseCompleted: 'first_purchase',
} as const;
/**
 * The union of the event strings, not of the keys: 'af_login' fits, 'Login' does not. Without `as
 * const` above it would widen to plain `string`.
 */
export type AppsflyerEventType = (typeof AppsflyerEventType)[keyof typeof AppsflyerEventType];
