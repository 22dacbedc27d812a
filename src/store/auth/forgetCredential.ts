import { SensitiveInfoStorageHelper } from '@/foundation/helpers/SensitiveInfoStorageHelper';

import { call, put, type Worker } from '../effects';
import { updateBiometricPromptEnable } from './actions';

/** Takes name and password from behind the biometric prompt: the member has to type the password again. */
export function* forgetCredential(): Worker {
  yield* call(() => SensitiveInfoStorageHelper.deleteSecureData().catch(() => undefined));
  yield* put(updateBiometricPromptEnable(yield* call(SensitiveInfoStorageHelper.hasSecureData)));
}
