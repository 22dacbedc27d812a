/*
 * Writes analytics calls to the log of deviceDouble in the browser, where nothing is sent to
 * Firebase.
 */
import { log } from '../deviceDouble';
import type { AnalyticsService } from './types';

export const analytics: AnalyticsService = {
  logAppOpen: () => log('analytics', 'app_open'),
  logEvent: (name, values) => log('analytics', name, values),
  setUserId: (id) => log('analytics', 'user_id', { id }),
  setUserProperties: (properties) => log('analytics', 'user_properties', properties),
};
