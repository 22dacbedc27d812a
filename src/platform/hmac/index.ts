/*
 * Computes HMAC-SHA256 from plain SHA-256 digests: one over the key block and the text, a second
 * over the key block and the first result.
 */
import { toHex } from './toHex';
import type { Hmac } from './types';

const BLOCK = 64;

const encode = (text: string) => new TextEncoder().encode(text);

const digest = (...parts: Uint8Array[]): Promise<ArrayBuffer> => {
  const crypto = require('expo-crypto') as typeof import('expo-crypto');
  return crypto.digest(crypto.CryptoDigestAlgorithm.SHA256, Uint8Array.from(parts.flatMap((part) => [...part])));
};

/** The phone offers the digest alone; RFC 2104 makes the code of two of them. */
export const hmac: Hmac = {
  async sha256(key, text) {
    const bytes = encode(key);
    const block = new Uint8Array(BLOCK);
    // A key of 100 bytes is replaced by its 32-byte digest, while one of 4 bytes is used as it is.
    // The rest of the block stays zero.
    block.set(bytes.length > BLOCK ? new Uint8Array(await digest(bytes)) : bytes);
    const inner = await digest(
      block.map((byte) => byte ^ 0x36),
      encode(text),
    );
    return toHex(
      await digest(
        block.map((byte) => byte ^ 0x5c),
        new Uint8Array(inner),
      ),
    );
  },
};
