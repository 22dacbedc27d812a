/*
 * Plays the push service from `deviceDouble`: the token is read from its state, listeners join its
 * events, and a topic is merely logged.
 */
import { device, deviceEvents, log } from '../deviceDouble';
import type { PushService } from './types';

export const push: PushService = {
  getToken: async () => device.pushToken,
  subscribeToTopic: async (topic) => log('push', 'subscribe', { topic }),
  onMessage: (listener) => deviceEvents.message.add(listener),
  setBackgroundHandler(handler) {
    deviceEvents.backgroundMessage.add(handler);
  },
};
