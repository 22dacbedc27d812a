/*
 * Turns a Firebase message into the app's own `PushMessage`, with empty texts for a missing id,
 * title or body.
 */
import type { RemoteMessage } from '@react-native-firebase/messaging';

import type { PushMessage } from './types';

export function toPushMessage({ messageId, data, notification }: RemoteMessage): PushMessage {
  return {
    id: messageId ?? '',
    data: toTexts(data),
    notification: notification && { title: notification.title ?? '', body: notification.body ?? '' },
  };
}

function toTexts(data: RemoteMessage['data'] = {}): Record<string, string> {
  // Strings stay as they are, and an object becomes JSON: `{ a: { b: 1 } }` gives `{ a: '{"b":1}'
  // }`.
  return Object.fromEntries(
    Object.entries(data).map(([key, value]) => [key, typeof value === 'string' ? value : JSON.stringify(value)]),
  );
}
