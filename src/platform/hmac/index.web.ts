/*
 * Signs with the browser's built-in HMAC, which fits the key to the block itself. The imported key
 * can only sign and can't be exported.
 */
import { toHex } from './toHex';
import type { Hmac } from './types';

const encode = (text: string) => new TextEncoder().encode(text);

export const hmac: Hmac = {
  async sha256(key, text) {
    const imported = await crypto.subtle.importKey('raw', encode(key), { name: 'HMAC', hash: 'SHA-256' }, false, [
      'sign',
    ]);
    return toHex(await crypto.subtle.sign('HMAC', imported, encode(text)));
  },
};
