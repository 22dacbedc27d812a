/*
 * Seals and opens texts with the phone's AES-GCM, through expo-crypto. Both ways encode the key as
 * UTF-8 and share one map of imported keys, so a key is imported once.
 */
import { AESEncryptionKey, AESSealedData, aesDecryptAsync, aesEncryptAsync } from 'expo-crypto';

import type { Cipher } from './types';

const keys = new Map<string, Promise<AESEncryptionKey>>();

const importKey = (key: string) => {
  // The promise is kept, not its result, so calls that overlap share one import.
  const imported = keys.get(key) ?? AESEncryptionKey.import(new TextEncoder().encode(key));
  keys.set(key, imported);
  return imported;
};

/** AES-GCM of the phone itself: it runs off the script thread. */
export const cipher: Cipher = {
  seal: async (text, key) => {
    const sealed = await aesEncryptAsync(new TextEncoder().encode(text), await importKey(key));
    // The combined form carries the nonce and the tag along with the ciphertext, which is all that
    // `open` needs besides the key.
    return sealed.combined('base64');
  },
  open: async (sealed, key) => {
    const bytes = await aesDecryptAsync(AESSealedData.fromCombined(sealed), await importKey(key));
    return new TextDecoder().decode(bytes as Uint8Array);
  },
};
