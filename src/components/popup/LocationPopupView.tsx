/*
 * Shows the popup that the store holds for one screen, over that screen and after a short pause.
 * `usePopupContent` puts the record into the store; the component finds it there by location,
 * decides whether it is due and picks the advertisement or the tutorial to draw it. Closing goes
 * through the store too, with an update that carries no content.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppConstants } from '@/foundation/constants/AppConstants';
import { POPUP_CONTENT_TYPE } from '@/foundation/constants/POPUP_CONTENT_TYPE';
import type { POPUP_LOCATION_TYPE } from '@/foundation/constants/POPUP_LOCATION_TYPE';
import { Colors } from '@/foundation/theme/Colors';
import { popupContentRequests } from '@/services/popupContentRequests';
import { actions } from '@/store/actions';
import { useAction, useAppSelector } from '@/store/hooks';
import { AppSelector, AuthSelector } from '@/store/selectors';

import { PopupAdBanner } from './PopupAdBanner';
import { PopupTutorial } from './PopupTutorial';
import { usePopupContent } from './usePopupContent';

/** Milliseconds between the screen and its popup. */
const PAUSE = 100;

/** The popup of a main screen, which draws this last. It comes whenever the screen does, until the person closes it. */
export const LocationPopupView = ({ location }: { location: POPUP_LOCATION_TYPE }) => {
  usePopupContent(location);
  const { updateDisplayedPopupTutorial } = useAction({
    updateDisplayedPopupTutorial: actions.updateDisplayedPopupTutorial,
  });
  const popup = useAppSelector(AppSelector.getDisplayedPopupContent).find(({ key }) => key === location)?.popupContent;
  const isSignedIn = !!useAppSelector(AuthSelector.getUserInfo)?.access_token;
  const isAdvertisement = popup?.bundle === POPUP_CONTENT_TYPE.AD_BANNER;
  const isFocused = useIsFocused();
  // An advertisement also needs a signed-in member and a picture; a tutorial needs only its record
  // and the focused screen.
  const isDue = isFocused && !!popup && (!isAdvertisement || (isSignedIn && !!popup.field_pm_t_image_mobile));

  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    // Once the popup is no longer due, the flag falls back without the pause, so the next visit to
    // the screen waits anew.
    const timer = setTimeout(() => setIsShown(isDue), isDue ? PAUSE : 0);
    return () => clearTimeout(timer);
  }, [isDue]);
  // `isShown` lags behind by a timer, so `isDue` is checked as well: the popup then goes in the
  // same render in which the screen loses focus.
  if (!isDue || !isShown) return null;

  const dismiss = () => {
    // The store is updated without waiting for the server, and a failed request is ignored, so
    // closing doesn't depend on the network.
    updateDisplayedPopupTutorial({ key: location });
    if (popup.entity_id !== undefined && isSignedIn) {
      popupContentRequests.flagDisplayedContent(popup.entity_id).catch(() => undefined);
    }
  };
  const Popup = isAdvertisement ? PopupAdBanner : PopupTutorial;
  return (
    <View role="dialog" aria-modal style={styles.shade}>
      <View style={styles.box}>
        <Popup data={popup} onClose={dismiss} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  shade: {
    ...StyleSheet.absoluteFill,
    // Over the headers that lie over their screens.
    zIndex: AppConstants.TOP_Z_INDEX,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  box: { borderRadius: 8, overflow: 'hidden', backgroundColor: Colors.white },
});
