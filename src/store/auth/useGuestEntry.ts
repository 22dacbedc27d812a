import { I18n } from '@/foundation/texts/I18n';
import { AppDialog } from '@/navigation/AppDialog';
import { AppNavigator } from '@/navigation/AppNavigator';
import { ROUTE_NAMES } from '@/navigation/routeNames';

import { startupRequest } from '../app/actions';
import { AppSelector } from '../app/selectors';
import { useAction, useAppSelector } from '../hooks';
import { getTokenCartGuestRequest } from '../shop/actions';
import { AuthSelector } from './selectors';

/** "Continue as guest": opens a cart unless there is one, then leads to the main drawer. */
export const useGuestEntry = () => {
  const guest = useAppSelector(AuthSelector.getUserGuestInfo);
  const menu = useAppSelector(AppSelector.getMainMenu);
  const send = useAction({ getTokenCartGuestRequest, startupRequest });

  const enter = () => {
    if (menu.length > 0) AppNavigator.replaceStack(ROUTE_NAMES.MAIN_DRAWER);
    else {
      send.startupRequest();
      AppDialog.showDialogError({ message: I18n.t('There_may_be_a_problem_with_the_server__Please_try_again!') });
    }
  };

  return () => {
    if (guest?.cartToken) return enter();
    AppDialog.showLoading();
    send.getTokenCartGuestRequest({
      // A guest can look around without a cart.
      callback() {
        AppDialog.hideLoading();
        enter();
      },
    });
  };
};
