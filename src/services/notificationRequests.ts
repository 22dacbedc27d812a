/*
 * Reads the member's notifications and marks them as read, one by one or all at once, through
 * `IndentifyApi`. Nothing is kept here, so a list that was fetched earlier does not change when a
 * message is marked.
 */
import type { NotificationMessage, NotificationPage } from '@/foundation/records/notifications';

import { toDone, toRecord } from './answers';
import { ApiEndPoint } from './ApiEndPoint';
import { IndentifyApi } from './clients';
import { type PageRequest, pageQuery } from './pageQuery';

/** The inbox. */
export const notificationRequests = {
  getListNotificationRequest: (page?: PageRequest, authorization?: string) =>
    IndentifyApi.get(ApiEndPoint.getListNotifications, pageQuery(page), { authorization }).then(
      toRecord<NotificationPage>,
    ),
  // The id goes out in base64 here but plain when a message is marked as read. `btoa` throws on
  // characters above U+00FF, and does so at the call, before there is a promise to reject.
  getNotificationDetailRequest: (messageId: string) =>
    IndentifyApi.get(ApiEndPoint.getNotificationDetail, { mid: btoa(messageId) }).then(toRecord<NotificationMessage>),
  markNotificationReadRequest: (messageId: string) =>
    IndentifyApi.post(ApiEndPoint.flagReadNotification, { message_id: messageId }).then(toDone),
  markAllNotificationRequest: () => IndentifyApi.post(ApiEndPoint.flagReadAllNotifications, {}).then(toDone),
};
