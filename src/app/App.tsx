/*
 * Sets up the orientation, the end of a session and the back button while the module loads, then
 * draws the root of the app. The store surrounds the whole tree, the gate holds back what is
 * inside it until the saved state is there, and the dialog layer lies around the captcha provider
 * and the navigation. If a setting is missing, a notice takes the place of that whole tree.
 */
import { useEffect } from 'react';
import { Dimensions } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { CaptchaVerificationProvider } from '@/foundation/providers/CaptchaVerificationProvider';
import { missingSettings, settings } from '@/foundation/settings';
import { AppDialog } from '@/navigation/AppDialog';
import { AppNavigator } from '@/navigation/AppNavigator';
import { DialogView } from '@/navigation/dialogs/DialogView';
import { RootNavigation } from '@/navigation/RootNavigation';
import { analytics } from '@/platform/analytics';
import { appEvents } from '@/platform/appEvents';
import { hardwareBack } from '@/platform/hardwareBack';
import { orientation } from '@/platform/orientation';
import { push } from '@/platform/push';
import { actions } from '@/store/actions';
import { store } from '@/store/store';

import { MissingSettings } from './MissingSettings';
import { PersistGate } from './PersistGate';

orientation.lockPortrait();

// `completedCallBack` comes after the spread, so it wins over a field of the same name in `how`.
AppDialog.setEndSession((how, completedCallBack) => {
  store.dispatch(actions.logoutRequest({ ...how, completedCallBack }));
});

// Asked last, after dialogs and screens. On a phone the navigation has gone back itself by then.
hardwareBack.onPress(() => AppNavigator.goBack());

/**
 * Worked out once at load, so `App` takes the same branch on every render.
 */
const missing = missingSettings(settings);

// Without these nothing is drawn until the insets have been measured. A browser has none to begin with.
const metrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, ...Dimensions.get('window') },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

export const App = () => {
  // The empty list makes this run after the first mount. It stands above the early return because
  // hooks must be called in the same order on every render, so it runs for the notice too.
  useEffect(() => {
    analytics.logAppOpen();
    appEvents.initialize({ appId: settings.FB_APP_ID });
    appEvents.setAdvertiserTracking(true);
    // A failed subscription is dropped here, or it would surface as an unhandled rejection.
    push.subscribeToTopic(`${settings.FCM_PREFIX}_all`).catch(() => undefined);
  }, []);

  if (missing.length > 0) return <MissingSettings names={missing} />;
  return (
    <Provider store={store}>
      <PersistGate>
        <SafeAreaProvider initialMetrics={metrics}>
          <DialogView>
            <CaptchaVerificationProvider>
              <RootNavigation />
            </CaptchaVerificationProvider>
          </DialogView>
        </SafeAreaProvider>
      </PersistGate>
    </Provider>
  );
};
