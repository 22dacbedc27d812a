/*
 * Passes app events to the Facebook SDK by way of quietly. Until initialize has run with an app
 * id, getFacebookSdk returns undefined and the optional calls do nothing.
 */
import { quietly } from '../listeners';
import { getFacebookSdk, startFacebookSdk } from './facebookSdk';
import type { AppEventsService } from './types';

export const appEvents: AppEventsService = {
  initialize: ({ appId }) => quietly(() => startFacebookSdk(appId)),
  setAdvertiserTracking: (enabled) => quietly(() => getFacebookSdk()?.Settings.setAdvertiserTrackingEnabled(enabled)),
  logEvent: (name, values = {}) => quietly(() => getFacebookSdk()?.AppEventsLogger.logEvent(name, values)),
};
