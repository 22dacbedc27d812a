/*
 * Fills a Notice with the texts and the blue background for a saved reminder, and hands
 * closeDialog on, so Notice decides when it closes.
 */
import { I18n } from '@/foundation/texts/I18n';
import { Colors } from '@/foundation/theme/Colors';
import { Images } from '@/foundation/theme/Images';

import type { ClosableDialog } from './DialogOptions';
import { Notice } from './Notice';

export const AddReminderSuccess = ({ closeDialog }: ClosableDialog) => (
  <Notice
    picture={Images.logo_app_blue}
    title={I18n.t('Successfully')}
    description={I18n.t('You_have_successfully_save_a_reminder_for_upcoming_event')}
    backgroundColor={Colors.blue3}
    closeDialog={closeDialog}
  />
);
