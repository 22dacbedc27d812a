/*
 * Seals and opens texts with the browser's Web Crypto. Sealing puts a fresh nonce in front of the
 * ciphertext and turns the whole into base64; opening splits it at the same place. The key is
 * imported anew on each call.
 */
import type { Cipher } from './types';

const NONCE_SIZE = 12;

const importKey = (key: string) =>
  crypto.subtle.importKey('raw', new TextEncoder().encode(key), 'AES-GCM', false, ['encrypt', 'decrypt']);

const toBase64 = (bytes: Uint8Array) => {
  let binary = '';
  // In portions: an argument list has a length limit.
  for (let at = 0; at < bytes.length; at += 0x8000) binary += String.fromCharCode(...bytes.subarray(at, at + 0x8000));
  return btoa(binary);
};

const fromBase64 = (text: string) => Uint8Array.from(atob(text), (character) => character.charCodeAt(0));

export const cipher: Cipher = {
  seal: async (text, key) => {
    // AES-GCM loses its protection when a nonce repeats under one key, so each sealing draws its
    // own.
    const iv = crypto.getRandomValues(new Uint8Array(NONCE_SIZE));
    const sealed = await crypto.subtle.encrypt(
      { name: 'AES-GCM', iv },
      await importKey(key),
      new TextEncoder().encode(text),
    );
    // The encrypted part ends with a 16-byte tag: a text of 5 bytes gives 12 + 5 + 16 = 33 bytes,
    // or 44 characters of base64.
    const combined = new Uint8Array(NONCE_SIZE + sealed.byteLength);
    combined.set(iv);
    combined.set(new Uint8Array(sealed), NONCE_SIZE);
    return toBase64(combined);
  },
  open: async (sealed, key) => {
    const combined = fromBase64(sealed);
    const iv = combined.subarray(0, NONCE_SIZE);
    // Rejects when the tag doesn't match, so no altered text gets as far as the decoder.
    const text = await crypto.subtle.decrypt(
      { name: 'AES-GCM', iv },
      await importKey(key),
      combined.subarray(NONCE_SIZE),
    );
    return new TextDecoder().decode(text);
  },
};
