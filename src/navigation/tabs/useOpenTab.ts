/*
 * Gives the bar and its menu one function for opening a section. Ordinary tabs are jumped to
 * directly, while the Wevo tab first reports the visit and depends on whether the user has an
 * access token.
 */
import { getLinkWeb, openExternalLink } from '@/foundation/helpers/links';
import { I18n } from '@/foundation/texts/I18n';
import { actions } from '@/store/actions';
import { useAction, useAppSelector } from '@/store/hooks';
import { AuthSelector } from '@/store/selectors';

import { AppDialog } from '../AppDialog';
import { AppNavigator } from '../AppNavigator';
import { ROUTE_NAMES } from '../routeNames';
import type { TabRow } from './tabRows';

/** Opens a section from the bar or its menu. The partner's store asks a guest to sign in first. */
export const useOpenTab = () => {
  const isMember = !!useAppSelector(AuthSelector.getUserInfo)?.access_token;
  const { startExploreWevo } = useAction(actions);

  return ({ field_field_screen_schema: tab }: TabRow) => {
    if (tab !== ROUTE_NAMES.TAB_DINE_WEVO) return AppNavigator.jumpToTab(tab);
    const explore = () =>
      startExploreWevo({ currRoute: AppNavigator.getCurrentRoute(), interactionType: 'menu_click' });
    if (isMember) {
      // Reported before the jump, so currRoute is still the screen the member comes from.
      explore();
      return AppNavigator.jumpToTab(tab);
    }
    AppDialog.showDialogInfo({
      title: I18n.t('Welcome,_Guest!'),
      message: I18n.t('You_need_an_account_to_continue!'),
      titleButton: I18n.t('Log_in_Sign_up'),
      titleButtonCancel: I18n.t('No,_thank_you'),
      // A guest isn't taken to the tab: the dialog closes, the visit is reported, and the web page
      // for 'dine' opens instead.
      onTappedButton(close) {
        close();
        explore();
        openExternalLink(getLinkWeb('dine'));
      },
    });
  };
};
