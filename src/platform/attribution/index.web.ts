/*
 * Imitates attribution in the browser: calls go to the log, and deep links come from deviceDouble.
 * The launch link is told through the same event as later ones, so listeners can't tell them
 * apart.
 */
import { device, deviceEvents, log } from '../deviceDouble';
import type { AttributionService } from './types';

/** The real service asks its server before it reports what led to the app. */
const LAUNCH_DELAY = 300;

let isLaunchTold = false;

export const attribution: AttributionService = {
  start: ({ appId }) => log('attribution', 'start', { appId }),
  logEvent: (name, values = {}) => log('attribution', name, values),
  setCustomerUserId: (id) => log('attribution', 'customer_user_id', { id }),
  getDeviceId: async () => 'browser-device',
  setUninstallToken: (token) => log('attribution', 'uninstall_token', { token }),

  onDeepLink(listener) {
    // The first subscriber sets the timer for the whole run. Its listener is added below before
    // the timer fires, so it doesn't miss the launch link.
    if (!isLaunchTold) {
      isLaunchTold = true;
      setTimeout(() => {
        if (device.launch?.attribution) deviceEvents.deepLink.tell(device.launch.attribution);
      }, LAUNCH_DELAY);
    }
    return deviceEvents.deepLink.add((value) => listener({ status: 'FOUND', value }));
  },
};
