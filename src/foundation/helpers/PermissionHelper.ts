import { permissions } from '@/platform/permissions';
import type { Permission } from '@/platform/permissions/types';

export const PermissionHelper = {
  /** True as soon as one of them is granted, or unknown to this device. */
  async requestPermission(wanted: readonly Permission[]): Promise<boolean> {
    const answers = await permissions.request(wanted);
    return answers.some((answer) => answer === 'granted' || answer === 'unavailable');
  },
};
