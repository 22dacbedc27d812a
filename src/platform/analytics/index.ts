/*
 * Sends events, the user's id and properties to Firebase Analytics. The library is loaded inside
 * the function given to quietly, so a failure to load it is handled there like a failing call.
 */
import { quietly } from '../listeners';
import type { AnalyticsService } from './types';

const firebase = () => require('@react-native-firebase/analytics') as typeof import('@react-native-firebase/analytics');

export const analytics: AnalyticsService = {
  logAppOpen: () => analytics.logEvent('app_open'),
  logEvent: (name, values) =>
    quietly(() => {
      // This logEvent is the library's own and hides nothing of the service's method of the same
      // name; its promise is returned to quietly.
      const { getAnalytics, logEvent } = firebase();
      return logEvent(getAnalytics(), name, values);
    }),
  setUserId: (id) =>
    quietly(() => {
      const { getAnalytics, setUserId } = firebase();
      return setUserId(getAnalytics(), id);
    }),
  setUserProperties: (properties) =>
    quietly(() => {
      const { getAnalytics, setUserProperties } = firebase();
      return setUserProperties(getAnalytics(), properties);
    }),
};
