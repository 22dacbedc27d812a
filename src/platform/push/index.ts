/*
 * Connects the app to Firebase messaging and hands each message on in the form that
 * `toPushMessage` gives it. The two calls that return a promise reject when messaging fails, while
 * the two that register a listener go through `quietly` and then do nothing.
 */
import { quietly } from '../listeners';
import { toPushMessage } from './remoteMessage';
import type { PushService } from './types';

const messaging = () =>
  require('@react-native-firebase/messaging') as typeof import('@react-native-firebase/messaging');

export const push: PushService = {
  async getToken() {
    const { getMessaging, getToken } = messaging();
    return getToken(getMessaging());
  },

  async subscribeToTopic(topic) {
    const { getMessaging, subscribeToTopic } = messaging();
    await subscribeToTopic(getMessaging(), topic);
  },

  onMessage(listener) {
    let stop = () => {};
    quietly(() => {
      const { getMessaging, onMessage } = messaging();
      stop = onMessage(getMessaging(), (message) => listener(toPushMessage(message)));
    });
    return () => stop();
  },

  setBackgroundHandler(handler) {
    quietly(() => {
      const { getMessaging, setBackgroundMessageHandler } = messaging();
      // Being async, it gives Firebase a promise that lasts until the handler is done, also when
      // the handler returns nothing.
      setBackgroundMessageHandler(getMessaging(), async (message) => handler(toPushMessage(message)));
    });
  },
};
