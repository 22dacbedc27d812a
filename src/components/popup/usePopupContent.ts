/*
 * Requests the popup of a screen on mount, unless the store already has an entry for that
 * location. The answer isn't returned but dispatched, so the caller has to select it from the
 * store.
 */
import { useEffect } from 'react';
import { useStore } from 'react-redux';

import { POPUP_CONTENT_TYPE } from '@/foundation/constants/POPUP_CONTENT_TYPE';
import type { POPUP_LOCATION_TYPE } from '@/foundation/constants/POPUP_LOCATION_TYPE';
import { getErrorMessage } from '@/foundation/helpers/errors';
import { isEmpty } from '@/foundation/helpers/values';
import { AppDialog } from '@/navigation/AppDialog';
import { popupContentRequests } from '@/services/popupContentRequests';
import { actions } from '@/store/actions';
import type { RootState } from '@/store/rootReducer';
import { AppSelector } from '@/store/selectors';

const KINDS: readonly string[] = Object.values(POPUP_CONTENT_TYPE);

/** Asks once for the popup of a screen; the store remembers the answer until the next start or sign-in. */
export const usePopupContent = (location: POPUP_LOCATION_TYPE) => {
  // The store is read inside the effect and not through a selector, so a later change of its
  // entries doesn't run the effect again.
  const store = useStore<RootState>();
  useEffect(() => {
    if (AppSelector.getDisplayedPopupContent(store.getState()).some(({ key }) => key === location)) return;
    popupContentRequests.getPopupContentRequest(location).then(
      ({ results: [popup] }) => {
        // An empty answer or a kind outside `KINDS` is dispatched without content, which records
        // that the screen has been asked for.
        const popupContent = popup && KINDS.includes(popup.bundle) ? popup : undefined;
        store.dispatch(actions.updateDisplayedPopupTutorial({ key: location, popupContent }));
      },
      (error) => {
        // A failure without a word has been told already.
        if (isEmpty(error)) return;
        // Nothing is dispatched after a failure, so the next mount may ask again.
        AppDialog.showDecisionBottomSheet({
          title: 'Error',
          desciption: getErrorMessage(error),
          lstDecisions: [{ title: 'OK', decisionType: 'positive' }],
        });
      },
    );
  }, [store, location]);
};
