import { useEffect, useState } from 'react';

import type { BiometricSensor } from '@/foundation/constants/BiometricSensor';
import { type BiometricCredential, SensitiveInfoStorageHelper } from '@/foundation/helpers/SensitiveInfoStorageHelper';

import { useAction, useAppSelector } from '../hooks';
import { updateBiometricPromptEnable } from './actions';
import { AuthSelector } from './selectors';

/** Sign-in by finger or face: whether it can be, and what lies behind the prompt. */
export const useBiometricPrompt = () => {
  const [availableSensor, setAvailableSensor] = useState<BiometricSensor>();
  const isAuthDataAvailable = useAppSelector(AuthSelector.getIsBiometricPromptEnable);
  const updateFlag = useAction({ updateBiometricPromptEnable });

  const synchronize = () =>
    SensitiveInfoStorageHelper.hasSecureData().then((isKept) => void updateFlag.updateBiometricPromptEnable(isKept));

  useEffect(() => {
    SensitiveInfoStorageHelper.checkAvailableSensor().then(setAvailableSensor, () => undefined);
    void SensitiveInfoStorageHelper.hasSecureData().then(updateFlag.updateBiometricPromptEnable);
  }, [updateFlag]);

  return {
    availableSensor,
    isAuthDataAvailable,
    /** Asks for the finger or face, then keeps both name and password; rejects when it keeps neither. */
    async enableSecureAuthDataPrompt(credential: BiometricCredential) {
      await SensitiveInfoStorageHelper.setSecureData(credential);
      await synchronize();
    },
    /** Asks for the finger or face; rejects when the member fails or cancels that. */
    promptAuthData: () => SensitiveInfoStorageHelper.getSecureData(),
    async disableSecureAuthDataPrompt() {
      await SensitiveInfoStorageHelper.deleteSecureData();
      await synchronize();
    },
  };
};
