/*
 * Runs AppsFlyer behind the app's own attribution interface. A start with a key opens the way for
 * the other calls, which until then do nothing, except that getDeviceId rejects. Deep links pass
 * from the SDK's callback into a shared set of listeners, so onDeepLink can be called before or
 * after the start.
 */
import { Platform } from 'react-native';

import { createListeners, quietly } from '../listeners';
import type { AttributionDeepLink, AttributionService } from './types';

const appsFlyer = () => (require('react-native-appsflyer') as typeof import('react-native-appsflyer')).default;

// The service reports the link that led to the app as soon as it has started, often before a screen listens.
const deepLinks = createListeners<AttributionDeepLink>({ keepMissed: true });

let hasStarted = false;

export const attribution: AttributionService = {
  start({ devKey, appId }) {
    if (!devKey || hasStarted) return;
    // Set before the SDK is touched, so a second start can't register another deep link callback.
    hasStarted = true;
    quietly(() => {
      // Registered ahead of initSdk, so that a link reported right after the start finds its
      // callback.
      appsFlyer().onDeepLink(({ deepLinkStatus, data }) =>
        deepLinks.tell({ status: deepLinkStatus, value: data?.deep_link_value ?? '' }),
      );
      return appsFlyer().initSdk({
        devKey,
        appId,
        isDebug: false,
        onInstallConversionDataListener: true,
        onDeepLinkListener: true,
      });
    });
  },

  logEvent(name, values = {}) {
    if (hasStarted) quietly(() => appsFlyer().logEvent(name, values));
  },

  setCustomerUserId(id) {
    if (hasStarted) quietly(() => appsFlyer().setCustomerUserId(id));
  },

  getDeviceId: () =>
    new Promise((resolve, reject) => {
      // Thrown inside the promise's executor, this becomes a rejection and not an exception at the
      // caller.
      if (!hasStarted) throw new Error('The attribution service is not running');
      appsFlyer().getAppsFlyerUID((error, id) => (error ? reject(error) : resolve(id)));
    }),

  setUninstallToken(token) {
    if (hasStarted && Platform.OS === 'android') quietly(() => appsFlyer().updateServerUninstallToken(token));
  },

  onDeepLink: (listener) => deepLinks.add(listener),
};
