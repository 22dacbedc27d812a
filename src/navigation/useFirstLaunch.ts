/*
 * Logs the installation event while the store marks this start as the first, then dispatches the
 * update of that mark.
 */
import { useEffect } from 'react';

import { AppConstants } from '@/foundation/constants/AppConstants';
import { appEvents } from '@/platform/appEvents';
import { actions } from '@/store/actions';
import { useAction, useAppSelector } from '@/store/hooks';
import { AppSelector } from '@/store/selectors';

/** Reports the first start after an installation, once. */
export const useFirstLaunch = () => {
  const isFirst = useAppSelector(AppSelector.getIsFirstTimeOpenApp);
  const { updateFirstTimeOpenApp } = useAction(actions);
  useEffect(() => {
    // The effect runs again when the mark changes; this return keeps a cleared mark from logging a
    // second event.
    if (!isFirst) return;
    appEvents.logEvent(AppConstants.META_EVENT_APP_INSTALL, { fb_auto_published: 1, _implicitlyLogged: 1 });
    updateFirstTimeOpenApp();
  }, [isFirst, updateFirstTimeOpenApp]);
};
