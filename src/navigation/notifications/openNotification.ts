/*
 * Handles a tap on a notice of the phone: makes a full record of it, settles the unread counts for
 * someone who has logged in, and leads to the page it is about. A guest is only led on, since the
 * counts belong to an account.
 */
import type { INotification } from '@/foundation/records/notifications';
import type { NotificationPress } from '@/platform/notifications/types';
import { notificationRequests } from '@/services/notificationRequests';
import { addMessageBadge, addNotificaitonBadge, updateNotificationItem } from '@/store/notification/actions';
import { AppSelector } from '@/store/selectors';
import { store } from '@/store/store';

import { followNotification } from './followNotification';

/** What the push service showed by itself names no place. */
const toRecord = ({ id, title, body, data, isRemote }: NotificationPress): INotification =>
  isRemote
    ? {
        id,
        type: 'general',
        action: 'none',
        title,
        decs: body,
        dataDetail: '{}',
        hasRead: 'false',
        idp_user_name: '',
        idp_id: '',
        is_in_app: 'false',
        is_push: 'true',
      }
    : (data as unknown as INotification);

/**
 * The server is told first. If that fails, neither the badge nor the item changes, so the inbox
 * goes on agreeing with the server.
 */
const markAsRead = async (record: INotification) => {
  try {
    await notificationRequests.markNotificationReadRequest(record.id);
    store.dispatch(addNotificaitonBadge(-1));
    store.dispatch(updateNotificationItem({ ...record, hasRead: 'true' }));
  } catch {
    // It stays unread in the inbox.
  }
};

/** A notice of the phone was tapped. */
export const openNotification = (press: NotificationPress) => {
  const record = toRecord(press);
  if (AppSelector.getHasLoggedIn(store.getState())) {
    // Messages have a badge of their own and are not marked one by one. The other kinds are marked
    // without waiting, so a slow request does not hold up the navigation.
    if (record.type === 'message') store.dispatch(addMessageBadge(-1));
    else void markAsRead(record);
  }
  followNotification(record);
};
