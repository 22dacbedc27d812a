/*
 * Draws random bytes and UUIDs from expo-crypto, loaded when first needed.
 */
import type { Random } from './types';

const sdk = () => require('expo-crypto') as typeof import('expo-crypto');

export const random: Random = {
  bytes: (count) => sdk().getRandomValues(new Uint8Array(count)),
  uuid: () => sdk().randomUUID(),
};
