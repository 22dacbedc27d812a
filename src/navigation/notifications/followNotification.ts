/*
 * Turns a notification into a call of navigateToFunction, with 'general' and 'none' in place of a
 * missing type or action.
 */
import type { INotification } from '@/foundation/records/notifications';

import { navigateToFunction } from '../redirection/navigateToFunction';

const read = (data: string) => {
  try {
    return JSON.parse(data) as unknown;
  } catch {
    // Text that is not JSON gives undefined and no error, so the tap still leads on.
    return undefined;
  }
};

/** Leads to what the notification is about. */
export const followNotification = ({ type, action, dataDetail }: Partial<INotification>) =>
  navigateToFunction(type || 'general', action || 'none', read(dataDetail ?? ''));
