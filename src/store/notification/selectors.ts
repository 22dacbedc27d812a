/*
 * Reads the inbox and the unread totals; the list may be undefined, while missing totals read as
 * 0.
 */
import type { RootState } from '../rootReducer';

export const NotificaionSelector = {
  getListNotification: ({ notification }: RootState) => notification.lstNotifications,
  getTotalUnreadNotification: ({ notification }: RootState) => notification.totalUnreadNotifications ?? 0,
  getTotalUnreadMessage: ({ notification }: RootState) => notification.totalUnreadMessages ?? 0,
};
