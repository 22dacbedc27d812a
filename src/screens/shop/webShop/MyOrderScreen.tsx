/*
 * Opens the order list of the web shop in a web view, with a readiness script made from the
 * signed-in user. Once the view reports itself ready, a requested order is opened on top of the
 * list. Messages from the page go to the shared handlers and the two added here, which leave the
 * screen for another part of the app.
 */
import { useRef } from 'react';

import { TAVWebview, type TAVWebviewRefType } from '@/components';
import { AppConstants } from '@/foundation/constants/AppConstants';
import { settings } from '@/foundation/settings';
import { AppNavigator } from '@/navigation/AppNavigator';
import { ROUTE_NAMES } from '@/navigation/routeNames';
import type { ScreenProps } from '@/navigation/routeParams';
import { useAppSelector } from '@/store/hooks';
import { AuthSelector } from '@/store/selectors';

import { memberCheck } from './readinessCheck';
import { useWebShopMessages } from './useWebShopMessages';

/** The member's orders, as the web shop lists them; one of them on top when it was asked for. */
export const MyOrderScreen = ({ route: { params } }: ScreenProps<typeof ROUTE_NAMES.MY_ORDER>) => {
  const page = useRef<TAVWebviewRefType>(null);
  const user = useAppSelector(AuthSelector.getUserInfo);
  const orderId = params?.orderId;

  const handleMessage = useWebShopMessages(() => ({
    // Leaves this screen first, so that the orders do not remain beneath the cart.
    BACK_TO_CART() {
      AppNavigator.goBack();
      AppNavigator.navigate(ROUTE_NAMES.SHOPPING_CART);
    },
    GO_TO_MY_VOUCHER() {
      AppNavigator.goBack();
      AppNavigator.jumpToMenu(ROUTE_NAMES.MY_REWARD_STACK);
    },
  }));

  return (
    <TAVWebview
      ref={page}
      customInitSource={settings.WEB_DOMAIN}
      initURL={AppConstants.URL_MY_ORDER}
      additionalInjectedJavascript={memberCheck(user)}
      onWebviewReadyChanged={(isReady) => {
        // Has to wait for readiness, as the list is loaded first. With order 7 the address is that
        // of the list followed by "/7".
        if (isReady && orderId) page.current?.navigateToPage(`${AppConstants.URL_MY_ORDER}/${orderId}`);
      }}
      onMessageReceived={handleMessage}
    />
  );
};
