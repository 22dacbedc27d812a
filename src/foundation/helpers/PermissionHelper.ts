import { AppDialog } from '@/navigation/AppDialog';
import { permissions } from '@/platform/permissions';
import type { Permission } from '@/platform/permissions/types';

import { I18n } from '../texts/I18n';

const explainBlocked = () =>
  AppDialog.showDialogError({
    title: I18n.t('Need_Permission'),
    message: I18n.t('This_app_needs_permission_to_use_this_feature__You_can_grant_them_in_app_setting_'),
    titleButton: 'Ok',
    canCancel: false,
    onTappedButton(close) {
      void permissions.openSettings();
      close();
    },
  });

export const PermissionHelper = {
  /**
   * True as soon as one of them is granted, or unknown to this device. Only the system settings can undo a refusal for
   * good, so the member is led there.
   */
  async requestPermission(wanted: readonly Permission[]): Promise<boolean> {
    const answers = await permissions.request(wanted);
    if (answers.some((answer) => answer === 'granted' || answer === 'unavailable')) return true;
    if (answers.includes('blocked')) explainBlocked();
    return false;
  },
};
