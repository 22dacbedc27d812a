import type { INotification } from '@/foundation/records/notifications';
import { Colors } from '@/foundation/theme/Colors';
import { notifications } from '@/platform/notifications';

import { AppDialog } from '../AppDialog';
import { followNotification } from './followNotification';

export const CHANNEL_ID = 'korvanotification';

/** Shows the record as a notice of the phone and as a message inside the app, as it asks. */
export const displayNotification = async (record: INotification) => {
  try {
    const { id, title, decs } = record;
    if (record.is_push !== 'false') {
      await notifications.display({
        id,
        title,
        body: decs,
        data: { ...record },
        channelId: CHANNEL_ID,
        color: Colors.primary,
      });
    }
    if (record.is_in_app === 'true') AppDialog.showInAppMessage(record, () => followNotification(record));
  } catch {
    // The sender can't do anything about it, and the message waits in the inbox.
  }
};
