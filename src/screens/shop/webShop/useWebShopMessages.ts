/*
 * Returns the function that answers messages of the web shop's pages, by looking up a handler
 * under the message type. Handlers common to the pages are joined with those of the calling
 * screen, which gets `setCartCount` so that both change the count in the same way. The count and
 * refreshed products go to the store, the rest is navigation.
 */
import { useStore } from 'react-redux';

import type { IWebviewMessage } from '@/components';
import type { WebviewMessageType } from '@/foundation/constants/WebviewMessageType';
import { AppsflyerHelper } from '@/foundation/helpers/AppsflyerHelper';
import { AppNavigator } from '@/navigation/AppNavigator';
import { ROUTE_NAMES } from '@/navigation/routeNames';
import { productRequests } from '@/services/productRequests';
import { actions } from '@/store/actions';
import type { RootState } from '@/store/rootReducer';
import { AuthSelector } from '@/store/selectors';

/**
 * Partial, because a page answers only some of the types.
 */
type Handlers = Partial<Record<WebviewMessageType, (message: IWebviewMessage) => void>>;

/** What the pages of the web shop may ask of the app. A page adds its own `handlers` to those that all have. */
export const useWebShopMessages = (handlers: (setCartCount: (count?: number) => void) => Handlers) => {
  const store = useStore<RootState>();

  /** The count as it is at this moment: messages may follow each other faster than the screen is drawn. */
  const setCartCount = (count?: number) => {
    // A message without a total leaves the count alone, whereas 0 empties it.
    if (count === undefined) return;
    // The action is given a difference: with 3 in the store, a total of 5 sends 2 and a total of 1
    // sends -2.
    store.dispatch(actions.updateQuanlityProductInCart(count - AuthSelector.getProductsInCart(store.getState())));
  };

  const refreshProduct = async ({ prodID = 0 }: IWebviewMessage) => {
    // A failed request ends quietly and leaves the product in the store as it was.
    const product = await productRequests.getProductDetail(prodID).catch(() => undefined);
    if (!product) return;
    // Comparing as text accepts both true and "true". A removed favourite is refreshed too, but
    // reports no wishlist event.
    if (String(product.product_favorite) === 'true') AppsflyerHelper.triggerAddProductToWishlist(product);
    store.dispatch(actions.producNeedUpdate(product));
  };

  const shared: Handlers = {
    BACK_TO_SHOP() {
      AppNavigator.jumpToTab(ROUTE_NAMES.TAB_SHOP);
      AppNavigator.goBack();
    },
    INCREASE_CART_QUANTITY: ({ totalQuantity }) => setCartCount(totalQuantity),
    DECREASE_CART_QUANTITY: ({ totalQuantity }) => setCartCount(totalQuantity),
    UPDATE_ITEMS_QUANTITY: ({ totalQuantity }) => setCartCount(totalQuantity),
    ADD_FAVORITE: refreshProduct,
    REMOVE_FAVORITE_DONE: refreshProduct,
    SWITCH_PAGE_FAVORITE() {
      AppNavigator.goBack();
      AppNavigator.jumpToMenu(ROUTE_NAMES.MY_FAVORITE_PRODUCT);
    },
    ITEM_PRODUCT_DETAIL({ itemId = 0 }) {
      AppNavigator.goBack();
      AppNavigator.navigate(ROUTE_NAMES.PRODUCT_STACK, {
        screen: ROUTE_NAMES.PRODUCT_DETAIL,
        params: { productId: itemId },
      });
    },
  };

  return ({ webview }: { webview: IWebviewMessage }) => {
    // The page's handlers come last and so replace shared ones of the same type.
    const all: Handlers = { ...shared, ...handlers(setCartCount) };
    // The type comes from the page. Checking for an own key keeps inherited names such as
    // "toString" from being called, and unknown types are ignored.
    if (Object.hasOwn(all, webview.type)) all[webview.type]?.(webview);
  };
};
