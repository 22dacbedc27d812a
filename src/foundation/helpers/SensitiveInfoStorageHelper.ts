import { secureStorage } from '@/platform/secureStorage';
import type { BiometricPromptTexts } from '@/platform/secureStorage/types';

import { AppConstants } from '../constants/AppConstants';
import { DeviceHelper } from './DeviceHelper';

/** What a member signs in with by finger or face. */
export interface BiometricCredential {
  username: string;
  password: string;
}

const PASSWORD_KEY = 'SecureInfo';

const place = () => ({ service: DeviceHelper.isIOS() ? AppConstants.KEY_CHAIN_SERVICE_NAME : AppConstants.PREF_NAME });
const guard: BiometricPromptTexts = { title: 'Biometric Prompt', cancel: 'Cancel' };

/** Keeps the name and the password of one member behind the biometric prompt of the phone: both or neither. */
export const SensitiveInfoStorageHelper = {
  checkAvailableSensor: () => secureStorage.availableSensor(),

  /** Without a prompt. */
  hasSecureData: () => secureStorage.hasItem(PASSWORD_KEY, place()).catch(() => false),

  /** Rejects when the member fails or cancels the check; what was kept stays. */
  async getSecureData(): Promise<BiometricCredential> {
    const password = (await secureStorage.getItem(PASSWORD_KEY, { ...place(), guard })) ?? '';
    const username = (await secureStorage.getItem(AppConstants.USERNAME_KEY, place())) ?? '';
    return { username, password };
  },

  async setSecureData({ username, password }: BiometricCredential) {
    await secureStorage.setItem(PASSWORD_KEY, password, { ...place(), guard });
    try {
      await secureStorage.setItem(AppConstants.USERNAME_KEY, username, place());
    } catch (error) {
      await SensitiveInfoStorageHelper.deleteSecureData();
      throw error;
    }
  },

  async deleteSecureData() {
    await secureStorage.removeItem(PASSWORD_KEY, place());
    await secureStorage.removeItem(AppConstants.USERNAME_KEY, place());
  },
};
