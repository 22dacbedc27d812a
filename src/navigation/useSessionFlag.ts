import { useEffect } from 'react';

import { actions } from '@/store/actions';
import { useAction, useAppSelector } from '@/store/hooks';
import { AppSelector, AuthSelector } from '@/store/selectors';

import { AppNavigator } from './AppNavigator';
import { ROUTE_NAMES } from './routeNames';

/** Milliseconds that a dialog gets to go before the sign-in screen comes. */
const DELAY = 500;

/** Keeps the saved mark of a signed-in person true, and leads to the sign-in screen when a session ends. */
export const useSessionFlag = () => {
  const isMember = !!useAppSelector(AuthSelector.getUserInfo)?.access_token;
  const hasLoggedIn = useAppSelector(AppSelector.getHasLoggedIn);
  const { updateUserHasLoggedIn } = useAction(actions);
  useEffect(() => {
    if (isMember === hasLoggedIn) return;
    updateUserHasLoggedIn({ hasLoggedIn: isMember });
    if (isMember) return;
    setTimeout(() => {
      // Who was signed out to choose a new password is there by now.
      if (AppNavigator.getCurrentRoute()?.name === ROUTE_NAMES.FORGOT_PASSWORD) return;
      AppNavigator.closeDrawer();
      AppNavigator.replaceAllStack(ROUTE_NAMES.AUTHENTICATE_STACK, { screen: ROUTE_NAMES.LOGIN });
    }, DELAY);
  }, [isMember, hasLoggedIn, updateUserHasLoggedIn]);
};
