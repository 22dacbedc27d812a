/*
 * Opens the native share sheet and turns its outcome into a boolean.
 */
import { Share as ShareSheet } from 'react-native';

import type { Share } from './types';

export const share: Share = async ({ message, title }) => {
  const { action } = await ShareSheet.share({ message, title });
  return action === ShareSheet.sharedAction;
};
