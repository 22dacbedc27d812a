/*
 * Turns a success or error message into a `Notice` by choosing its picture and colours. An empty
 * title falls back like a missing one, and the mark is added here: "Joined" becomes "Joined!", so
 * callers leave it out.
 */
import { I18n } from '@/foundation/texts/I18n';
import { Colors } from '@/foundation/theme/Colors';
import { Images } from '@/foundation/theme/Images';

import type { NoticeProps } from './DialogContents';
import type { ClosableDialog } from './DialogOptions';
import { Notice } from './Notice';

export const CustomBottomSuccess = ({
  title,
  description,
  isError = false,
  closeDialog,
}: NoticeProps & ClosableDialog) => (
  <Notice
    picture={isError ? Images.logo_app_red : Images.logo_app_blue}
    title={`${title || I18n.t('Success')}!`}
    description={description}
    backgroundColor={isError ? Colors.red3 : Colors.green1}
    color={isError ? Colors.red : undefined}
    closeDialog={closeDialog}
  />
);
