import type { INotification } from '@/foundation/records/notifications';

export interface NotificationState {
  /** The inbox, newest first, as far as it was loaded. */
  lstNotifications?: INotification[];
  totalUnreadNotifications: number;
  totalUnreadMessages: number;
}
