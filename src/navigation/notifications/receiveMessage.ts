/*
 * Turns a push message into a notification record, counts it for someone who has logged in, and
 * then displays it. The counting comes first and does not depend on whether the display works.
 */
import { processNotificationData } from '@/foundation/helpers/processNotificationData';
import type { PushMessage } from '@/platform/push/types';
import { addMessageBadge, addNotificaitonBadge, addNotificationItem } from '@/store/notification/actions';
import { AppSelector } from '@/store/selectors';
import { store } from '@/store/store';

import { displayNotification } from './displayNotification';

/** A push message has come while the app is in front. */
export const receiveMessage = ({ id, data, notification }: PushMessage) => {
  // Later fields win: when the push carries a notification part, its title and text are used, and
  // type and action become 'general' and 'none' whatever the data says.
  const record = processNotificationData({
    ...data,
    message_id: id,
    ...(notification && {
      in_app_subject: notification.title,
      text: notification.body,
      type: 'general',
      action: 'none',
    }),
  });
  if (record.is_push === 'true' && AppSelector.getHasLoggedIn(store.getState())) {
    if (record.type === 'message') store.dispatch(addMessageBadge(1));
    else {
      // The inbox gets the item and the badge its count together; openNotification takes the 1 off
      // again when the notice is read.
      store.dispatch(addNotificationItem(record));
      store.dispatch(addNotificaitonBadge(1));
    }
  }
  return displayNotification(record);
};
