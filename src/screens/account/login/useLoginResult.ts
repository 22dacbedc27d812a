/*
 * Turns the outcome of a sign-in into the next step. The callback tests its cases in a fixed
 * order: an account still to be verified, any other error, a social account that has to register,
 * and a completed sign-in. Only the last one touches the store and replaces the stack. With
 * neither result nor error, nothing happens.
 */
import { AppsflyerHelper } from '@/foundation/helpers/AppsflyerHelper';
import { getErrorMessage } from '@/foundation/helpers/errors';
import type { OtpRequestData, SocialSignUpData } from '@/foundation/records/account';
import { AppDialog } from '@/navigation/AppDialog';
import { AppNavigator } from '@/navigation/AppNavigator';
import { ROUTE_NAMES } from '@/navigation/routeNames';
import { actions } from '@/store/actions';
import type { SocialSignInPayload } from '@/store/auth/types';
import type { useBiometricPrompt } from '@/store/auth/useBiometricPrompt';
import { useAction } from '@/store/hooks';

const NO_ACCOUNT = 'Account does not exist. Please register to use the app';

type AccountData = OtpRequestData & { last_accessed_time?: string };

/** The account of a person who never entered the one-time code. */
const unverifiedAccount = (error: unknown): AccountData | undefined => {
  // The error may be anything, even null, so its data is read with care. Only the string '0' marks
  // an unverified account; a missing time or the number 0 gives undefined.
  const data = (error as { data?: AccountData } | null)?.data;
  return data?.last_accessed_time === '0' ? data : undefined;
};

const isSignUp = (result: object): result is SocialSignUpData =>
  'needRegister' in result && result.needRegister === true;

/** Leads on after every kind of sign-in. A failure that a person can do something about is handed to the screen. */
export const useLoginResult = (
  { availableSensor, isAuthDataAvailable }: ReturnType<typeof useBiometricPrompt>,
  showError: (message: string) => void,
): SocialSignInPayload['callback'] => {
  const { needAlertSetupBiometric, needConfigGAUserInfo, clearDisplayedPopupTutorial } = useAction({
    needAlertSetupBiometric: actions.needAlertSetupBiometric,
    needConfigGAUserInfo: actions.needConfigGAUserInfo,
    clearDisplayedPopupTutorial: actions.clearDisplayedPopupTutorial,
  });

  return (result, error) => {
    const data = unverifiedAccount(error);
    // This has to come before the general error branch, because an unverified account also arrives
    // as an error and would otherwise end as a mere message.
    if (data) {
      const state = { isAccountCreated: true, isAccountVerified: false, goFromRegisterAccount: true };
      AppNavigator.navigate(ROUTE_NAMES.CREATED_ACCOUNT, { ...state, data });
    } else if (error) {
      showError(getErrorMessage(error));
    } else if (result && isSignUp(result)) {
      AppDialog.showToast(NO_ACCOUNT);
      // The result goes along, so the registration has the social data at hand.
      AppNavigator.navigate(ROUTE_NAMES.REGISTER, { data: result });
    } else if (result) {
      // The setup is suggested only where a sensor exists and no credentials are stored for it
      // yet.
      if (availableSensor && !isAuthDataAvailable) needAlertSetupBiometric(true);
      needConfigGAUserInfo(true);
      AppsflyerHelper.triggerUserLogin();
      clearDisplayedPopupTutorial({});
      AppNavigator.replaceStack(ROUTE_NAMES.MAIN_DRAWER);
    }
  };
};
