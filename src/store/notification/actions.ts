import { createAction } from '@reduxjs/toolkit';

import { processNotificationData } from '@/foundation/helpers/processNotificationData';
import type { INotification, NotificationPage } from '@/foundation/records/notifications';

/** The entries become the app's records here: that looks up a text in the store, which no reducer may do. */
export const getNotificationSuccess = createAction('GET_NOTIFICATION_SUCCESS', (page?: NotificationPage) => ({
  payload: page && { ...page, results: page.results?.map(processNotificationData) },
}));
export const addNotificaitonBadge = createAction<number>('ADD_NOTIFICATION_BADGE');
export const addMessageBadge = createAction<number>('ADD_MESSAGE_BADGE');
export const updateNotificationItem = createAction<INotification>('UPDATE_NOTIFICATION_ITEM');
export const addNotificationItem = createAction<INotification>('ADD_NOTI_ITEM');
