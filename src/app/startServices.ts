import { settings } from '@/foundation/settings';
import { CHANNEL_ID, displayNotification } from '@/navigation/notifications/displayNotification';
import { processNotificationData } from '@/foundation/helpers/processNotificationData';
import { attribution } from '@/platform/attribution';
import { notifications } from '@/platform/notifications';
import { push } from '@/platform/push';

const ignore = () => undefined;

/** What has to run also while no screen is shown. The start never waits for any of it, nor stops on it. */
export const startServices = () => {
  notifications.requestPermission().catch(ignore);
  notifications
    .createChannel({
      id: CHANNEL_ID,
      name: 'Korvanta Notification',
      importance: 'high',
      vibrationPattern: [350, 350, 60, 60, 60, 60],
      sound: 'default',
    })
    .catch(ignore);
  push.setBackgroundHandler(({ id, data, notification }) => {
    const record = processNotificationData({ ...data, message_id: id });
    // The push service has shown a message with a title of its own by itself.
    return displayNotification(notification ? { ...record, is_push: 'false' } : record);
  });
  attribution.start({ devKey: settings.APPSFLYER_DEV_KEY, appId: settings.APPSFLYER_APP_ID_IOS });
};
