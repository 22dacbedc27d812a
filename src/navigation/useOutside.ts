/*
 * Connects push messages, pressed notifications, links and attribution deep links to the functions
 * that handle them, for as long as the component using the hook is mounted.
 */
import { useEffect } from 'react';

import { AppsflyerHelper } from '@/foundation/helpers/AppsflyerHelper';
import { bindWebSiteLinks } from '@/foundation/helpers/links';
import { attribution } from '@/platform/attribution';
import { links } from '@/platform/links';
import { notifications } from '@/platform/notifications';
import { push } from '@/platform/push';
import { store } from '@/store/store';

import { openNotification } from './notifications/openNotification';
import { receiveMessage } from './notifications/receiveMessage';
import { bindMembership } from './redirection/navigateToFunction';
import { openLink } from './redirection/openLink';

// Bound when the module loads, before any effect runs. The state is read at each call, so a later
// sign-in or sign-out counts.
bindMembership(() => !!store.getState().auth.user?.access_token);
bindWebSiteLinks(openLink);

/** Receives whatever reaches the app from outside its screens, as long as it runs. */
export const useOutside = () => {
  useEffect(() => {
    // Without a token there is nothing to register, so a rejection is dropped.
    push.getToken().then(AppsflyerHelper.registerAndroidUninstallToken, () => undefined);
    // Each subscription returns its own stop function, which the cleanup calls.
    const stops = [
      push.onMessage(receiveMessage),
      notifications.onPress(openNotification),
      links.onLink(openLink),
      attribution.onDeepLink(({ value }) => openLink(value)),
    ];
    return () => stops.forEach((stop) => stop());
  }, []);
};
