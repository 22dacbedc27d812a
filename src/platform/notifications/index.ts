/*
 * Shows local notices through expo-notifications and reports presses on them and on notices of the
 * push service as one kind of `NotificationPress`. Local presses pass through `takeLocalPress`,
 * which leaves out repeats and push notices; remote ones come from Firebase messaging and pass
 * through `toRemotePress`. `onPress` and `getLaunchPress` share `lastHandled`, so whichever sees a
 * local press first takes it from the other.
 */
import type { NotificationResponse } from 'expo-notifications';
import { Platform } from 'react-native';

import { quietly } from '../listeners';
import { toPushMessage } from '../push/remoteMessage';
import type { PushMessage } from '../push/types';
import type { NotificationPress, NotificationService } from './types';

/**
 * Required at the call and not at the top, so a failure to load is thrown where `quietly` can
 * catch it.
 */
const messaging = () =>
  require('@react-native-firebase/messaging') as typeof import('@react-native-firebase/messaging');

let loaded: typeof import('expo-notifications') | undefined;

/**
 * Each use of expo-notifications goes through here, so the handler is set once, before the first
 * call to the module.
 */
function local(): typeof import('expo-notifications') {
  if (!loaded) {
    loaded = require('expo-notifications') as typeof import('expo-notifications');
    // Without this, notices stay hidden while the app is in front.
    loaded.setNotificationHandler({
      handleNotification: async () => ({
        shouldShowBanner: true,
        shouldShowList: true,
        shouldPlaySound: true,
        shouldSetBadge: false,
      }),
    });
  }
  return loaded;
}

// The system reports the press that started the app both as an event and as the last press.
let lastHandled: string | undefined;

export const notifications: NotificationService = {
  async requestPermission() {
    const { granted } = await local().requestPermissionsAsync();
    return granted;
  },

  async createChannel({ id, name, importance, vibrationPattern }) {
    const { AndroidImportance, setNotificationChannelAsync } = local();
    await setNotificationChannelAsync(id, {
      name,
      importance: importance === 'high' ? AndroidImportance.HIGH : AndroidImportance.DEFAULT,
      vibrationPattern,
      enableVibrate: vibrationPattern !== undefined,
    });
  },

  async display({ id, title, body, data, channelId, color }) {
    await local().scheduleNotificationAsync({
      identifier: id,
      content: { title, body, data, color, sound: 'default', priority: 'high' },
      trigger: Platform.OS === 'android' ? { channelId } : null,
    });
  },

  onPress(listener) {
    const subscription = local().addNotificationResponseReceivedListener((response) => {
      const press = takeLocalPress(response);
      if (press) listener(press);
    });
    // Does nothing until the messaging setup succeeds, so the function returned below can be
    // called on a device without it.
    let stopRemote = () => {};
    quietly(() => {
      const { getMessaging, onNotificationOpenedApp } = messaging();
      stopRemote = onNotificationOpenedApp(getMessaging(), (message) =>
        listener(toRemotePress(toPushMessage(message))),
      );
    });
    return () => {
      subscription.remove();
      stopRemote();
    };
  },

  async getLaunchPress() {
    const response = local().getLastNotificationResponse();
    // A start from a push notice gives nothing here, and the question goes on to Firebase.
    const press = response && takeLocalPress(response);
    if (press) return press;
    const { getInitialNotification, getMessaging } = messaging();
    const message = await getInitialNotification(getMessaging());
    return message ? toRemotePress(toPushMessage(message)) : undefined;
  },

  async cancelAll() {
    await local().dismissAllNotificationsAsync();
  },
};

/** Nothing for a press that was handed out before, and for notices of the push service, which reports those itself. */
function takeLocalPress({ notification }: NotificationResponse): NotificationPress | undefined {
  const { identifier, content, trigger } = notification.request;
  // The date tells two showings of one id apart: id `a` at 1000 gives `a 1000`, and shown again at
  // 2000 it gives `a 2000`, which counts as a new press.
  const press = `${identifier} ${notification.date}`;
  if (press === lastHandled || (trigger && 'type' in trigger && trigger.type === 'push')) return undefined;
  // Set only for a press that is handed out, so a skipped push notice doesn't replace the last
  // local one.
  lastHandled = press;
  return {
    id: identifier,
    title: content.title ?? '',
    body: content.body ?? '',
    data: (content.data ?? {}) as Record<string, string>,
    isRemote: false,
  };
}

function toRemotePress({ id, data, notification }: PushMessage): NotificationPress {
  return { id, title: notification?.title ?? '', body: notification?.body ?? '', data, isRemote: true };
}
