/*
 * Compares the phone's HMAC with Node's own, while Node's digest takes the place of expo-crypto.
 */
import { createHmac } from 'node:crypto';

import { hmac } from '.';

jest.mock('expo-crypto', () => ({
  CryptoDigestAlgorithm: { SHA256: 'SHA-256' },
  digest: (algorithm: string, data: Uint8Array) => require('node:crypto').webcrypto.subtle.digest(algorithm, data),
}));

// The second key has 100 bytes, so it is hashed first; 'ñ' takes two bytes in UTF-8.
test.each(['Jefe', 'longer than a block '.repeat(5), 'ñ'])(
  'signs as everybody does under the key %.8s',
  async (key) => {
    const text = 'what do ya want for nothing?';
    expect(await hmac.sha256(key, text)).toBe(createHmac('sha256', key).update(text).digest('hex'));
  },
);
