/*
 * Plays the notification service in the browser on the state and events of `deviceDouble`, without
 * asking the browser for a permission.
 */
import { device, deviceEvents, log, showNotice, toPress } from '../deviceDouble';
import type { NotificationService } from './types';

let launchTaken: object | undefined;

export const notifications: NotificationService = {
  requestPermission: async () => true,
  createChannel: async (channel) => log('notifications', 'channel', channel),
  display: async ({ id, title, body, data }) => showNotice({ id, title, body, data }),
  onPress: (listener) => deviceEvents.press.add(listener),

  async getLaunchPress() {
    const notice = device.launch?.notification;
    // Compared as an object: the same launch notice is handed out once, whatever its id.
    if (!notice || notice === launchTaken) return undefined;
    launchTaken = notice;
    return toPress(notice);
  },

  async cancelAll() {
    // Emptied in place, so the array itself stays the same one.
    device.notifications.length = 0;
  },
};
