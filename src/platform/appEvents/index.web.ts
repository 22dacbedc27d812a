/*
 * Writes app events to the log of deviceDouble; the entry for initialize leaves out the app id.
 */
import { log } from '../deviceDouble';
import type { AppEventsService } from './types';

export const appEvents: AppEventsService = {
  initialize: () => log('appEvents', 'initialize'),
  setAdvertiserTracking: (enabled) => log('appEvents', 'advertiser_tracking', { enabled }),
  logEvent: (name, values) => log('appEvents', name, values),
};
