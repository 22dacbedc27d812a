import { Colors } from '@/foundation/theme/Colors';
import { notifications } from '@/platform/notifications';

import type { INotification } from '@/foundation/records/notifications';

export const CHANNEL_ID = 'korvanotification';

/** Shows the record as a notice of the phone unless it asks for none. A notice that can't be shown is dropped. */
export const displayNotification = async (record: INotification) => {
  if (record.is_push === 'false') return;
  try {
    const { id, title, decs } = record;
    await notifications.display({
      id,
      title,
      body: decs,
      data: { ...record },
      channelId: CHANNEL_ID,
      color: Colors.primary,
    });
  } catch {
    // The sender can't do anything about it, and the message waits in the inbox.
  }
};
