/*
 * Keeps entries enciphered in the browser's local storage, with a biometric check that
 * `deviceDouble` answers. A guarded read or write first passes `checkMember`, whose error rejects
 * the call before the storage is touched.
 */
import { device } from '../deviceDouble';
import { decipher, encipher } from './browserVault';
import type { BiometricPromptTexts, SecureStorage } from './types';

/**
 * Service `a` and key `b` share the entry `a.b`, guarded or not.
 */
const entryOf = (key: string, service: string) => `${service}.${key}`;

export const secureStorage: SecureStorage = {
  availableSensor: async () => device.biometrics.sensor ?? undefined,

  async getItem(key, { service, guard }) {
    checkMember(guard);
    const kept = localStorage.getItem(entryOf(key, service));
    const value = kept === null ? null : await decipher(kept);
    // Null stands for a missing entry and for one that can't be deciphered; a guarded read rejects
    // for both, a plain one returns it.
    if (guard && value === null) throw new Error('Nothing is stored for biometric login');
    return value;
  },

  async setItem(key, value, { service, guard }) {
    checkMember(guard);
    localStorage.setItem(entryOf(key, service), await encipher(value));
  },

  hasItem: async (key, { service }) => localStorage.getItem(entryOf(key, service)) !== null,

  removeItem: async (key, { service }) => localStorage.removeItem(entryOf(key, service)),
};

function checkMember(guard?: BiometricPromptTexts): void {
  if (!guard) return;
  const { sensor, accepts } = device.biometrics;
  if (!sensor) throw new Error('This device has no biometric sensor');
  if (!accepts) throw new Error('The biometric check was not passed');
}
