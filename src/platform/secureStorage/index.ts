import { Platform } from 'react-native';

import type { BiometricPromptTexts, SecureStorage } from './types';

const secureStore = () => require('expo-secure-store') as typeof import('expo-secure-store');
const authentication = () => require('expo-local-authentication') as typeof import('expo-local-authentication');

// The phone can only tell whether a guarded value is there by asking for the member's finger.
// A plain entry beside it answers that question without a prompt.
const markOf = (key: string) => `${key}.kept`;

const guardedOptions = (service: string, guard?: BiometricPromptTexts) => ({
  // Guarded entries need a key of their own in the phone's key store.
  keychainService: `${service}.guarded`,
  requireAuthentication: true,
  authenticationPrompt: guard?.title,
});

export const secureStorage: SecureStorage = {
  async availableSensor() {
    if (!secureStore().canUseBiometricAuthentication()) return undefined;
    const { AuthenticationType, supportedAuthenticationTypesAsync } = authentication();
    const types = await supportedAuthenticationTypesAsync();
    return types.includes(AuthenticationType.FINGERPRINT) ? 'Touch ID' : 'Face ID';
  },

  async getItem(key, { service, guard }) {
    if (!guard) return secureStore().getItemAsync(key, { keychainService: service });
    const value = await secureStore().getItemAsync(key, guardedOptions(service, guard));
    if (value === null) {
      // The phone drops guarded values when the enrolled fingers or faces change.
      await secureStore().deleteItemAsync(markOf(key), { keychainService: service });
      throw new Error('Nothing is stored for biometric login');
    }
    return value;
  },

  async setItem(key, value, { service, guard }) {
    const { setItemAsync, deleteItemAsync } = secureStore();
    if (!guard) return setItemAsync(key, value, { keychainService: service });
    if (Platform.OS === 'ios') {
      // iOS checks the member when a value is read or replaced, not when it is first written.
      await checkMember(guard);
      await deleteItemAsync(key, guardedOptions(service));
    }
    await setItemAsync(key, value, guardedOptions(service, guard));
    await setItemAsync(markOf(key), 'yes', { keychainService: service });
  },

  async hasItem(key, { service }) {
    const { getItemAsync } = secureStore();
    const options = { keychainService: service };
    return (await getItemAsync(markOf(key), options)) !== null || (await getItemAsync(key, options)) !== null;
  },

  async removeItem(key, { service }) {
    const { deleteItemAsync } = secureStore();
    await deleteItemAsync(key, guardedOptions(service));
    await deleteItemAsync(key, { keychainService: service });
    await deleteItemAsync(markOf(key), { keychainService: service });
  },
};

async function checkMember(guard: BiometricPromptTexts): Promise<void> {
  const answer = await authentication().authenticateAsync({
    promptMessage: guard.title,
    cancelLabel: guard.cancel,
    disableDeviceFallback: true,
  });
  if (!answer.success) throw new Error('The biometric check was not passed');
}
