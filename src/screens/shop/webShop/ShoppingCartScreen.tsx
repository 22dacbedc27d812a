/*
 * Runs the cart of the web shop in a web view and turns its messages into navigation, cart counts
 * and tracking events. The chosen vouchers reach the page twice: in its first address, and by a
 * script that runs when the readiness changes. That script reloads only if stored values differ.
 */
import { useRef } from 'react';

import { TAVWebview, type TAVWebviewRefType } from '@/components';
import { AppsflyerHelper } from '@/foundation/helpers/AppsflyerHelper';
import { AppNavigator } from '@/navigation/AppNavigator';
import { ROUTE_NAMES } from '@/navigation/routeNames';
import type { ScreenProps } from '@/navigation/routeParams';
import { useAppSelector } from '@/store/hooks';
import { AuthSelector } from '@/store/selectors';

import { cartAddress, voucherScript } from './cartPage';
import { guestCheck, memberCheck } from './readinessCheck';
import { useWebShopMessages } from './useWebShopMessages';

/** Cart, checkout and payment: pages of the web shop. */
export const ShoppingCartScreen = ({ route: { params = {} } }: ScreenProps<typeof ROUTE_NAMES.SHOPPING_CART>) => {
  const page = useRef<TAVWebviewRefType>(null);
  const user = useAppSelector(AuthSelector.getUserInfo);
  const guest = useAppSelector(AuthSelector.getUserGuestInfo);

  // These are merged over the shared handlers, so a name used in both places would be answered
  // here.
  const handleMessage = useWebShopMessages((setCartCount) => ({
    GO_BACK: () => AppNavigator.replaceStack(ROUTE_NAMES.MAIN_DRAWER),
    BACK_TO_CART: () => AppNavigator.replace(ROUTE_NAMES.SHOPPING_CART),
    SHOW_ORDER_DETAIL: ({ orderId }) => AppNavigator.jumpToMenu(ROUTE_NAMES.MY_ORDER, { orderId }),
    // The count is set to 0 here, without a new request for the cart.
    PAYMENT_SUCCESS: () => setCartCount(0),
    // Passes the vouchers already applied on to the rewards screen; missing lists become empty
    // ones.
    GO_TO_MY_VOUCHER({ arrVoucher, arrayVoucherMapping = [] }) {
      AppNavigator.goBack();
      AppNavigator.jumpToMenu(ROUTE_NAMES.MY_REWARD_STACK, {
        screen: ROUTE_NAMES.MY_REWARDS,
        params: {
          appliedPromoCodes: arrVoucher?.promo ?? [],
          appliedVouchers: arrVoucher?.voucher ?? [],
          arrayVoucherMapping,
        },
      });
    },
    // `value` is JSON text, and a missing one is read as an empty object. An event without a name
    // is dropped.
    EVENT_APPSFLYER({ eventData: { name, value } = {} }) {
      if (name) AppsflyerHelper.triggerEventFromWebview(name, JSON.parse(value ?? '{}'));
    },
  }));

  // A member's token comes before a guest's cart. With neither, no script is injected.
  const check = () => {
    if (user?.access_token) return memberCheck(user);
    return guest?.cartToken ? guestCheck(guest.cartToken) : '';
  };

  return (
    <TAVWebview
      ref={page}
      initURL={cartAddress(params)}
      additionalInjectedJavascript={check()}
      onAndroidBack={() => false}
      onWebviewReadyChanged={() => page.current?.executeJSScript(voucherScript(params))}
      onMessageReceived={handleMessage}
    />
  );
};
