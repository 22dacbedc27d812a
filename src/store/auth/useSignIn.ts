import { LOGIN_TYPE } from '@/foundation/constants/LOGIN_TYPE';
import type { CountryRecord } from '@/foundation/data/CountryRecord';
import { contactOf } from '@/foundation/helpers/contactOf';
import { readPushToken } from '@/foundation/helpers/readPushToken';
import type { BiometricCredential } from '@/foundation/helpers/SensitiveInfoStorageHelper';
import type { SocialProvider } from '@/foundation/records/account';
import { AppDialog } from '@/navigation/AppDialog';

import { useAction } from '../hooks';
import { loginRequest, loginSocialRequest } from './actions';
import type { SocialSignInPayload } from './types';

/**
 * Every way in, with one handler for what comes of it: the session, the data for a registration, or a failure. A person
 * who backs out at a provider's window causes no call.
 */
export const useSignIn = (callback: SocialSignInPayload['callback']) => {
  const send = useAction({ loginRequest, loginSocialRequest });

  const signIn = async (
    credential: BiometricCredential,
    country?: CountryRecord | null,
    type: LOGIN_TYPE = LOGIN_TYPE.PASSWORD,
  ) => {
    // The push service may take its time. The worker takes the overlay over and ends it.
    AppDialog.showLoading();
    send.loginRequest({
      ...contactOf(credential.username, country),
      password: credential.password,
      fcm_token: await readPushToken(),
      type,
      callback,
    });
  };

  return {
    /** The country is that of a mobile number. */
    signInByPassword: (credential: BiometricCredential, country?: CountryRecord | null) => signIn(credential, country),
    /** Takes what `promptAuthData` gave. */
    signInByBiometrics: (credential: BiometricCredential) => signIn(credential, undefined, LOGIN_TYPE.BIOMETRIC),
    signInSocially: (loginType: SocialProvider) => send.loginSocialRequest({ loginType, callback }),
  };
};
