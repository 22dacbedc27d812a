/*
 * Puts a text on the phone's clipboard, loading expo-clipboard only when it is called.
 */
import type { Clipboard } from './types';

const sdk = () => require('expo-clipboard') as typeof import('expo-clipboard');

export const clipboard: Clipboard = {
  async setText(text) {
    await sdk().setStringAsync(text);
  },
};
