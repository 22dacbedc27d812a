/*
 * Runs the one-time code step: a code is requested on opening, its lifetime is handed to the
 * caller as seconds, and typed codes are checked. The route params pick one of two code services,
 * which offer the same begin, resend and check. Both ways of sending pass through the same
 * countdown step, which sets the seconds or ends the visit. A refused check either goes back to
 * the caller as a thrown message or ends in a dialog that leads back.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { AppConstants } from '@/foundation/constants/AppConstants';
import { getErrorMessage } from '@/foundation/helpers/errors';
import { useCaptchaVerification } from '@/foundation/providers/CaptchaVerificationProvider';
import { I18n } from '@/foundation/texts/I18n';
import type { VerifyOtpRouteParams } from '@/foundation/records/accountRoutes';
import { AppDialog } from '@/navigation/AppDialog';
import { AppNavigator } from '@/navigation/AppNavigator';
import { sendOTPRequest, verifyOTPRequest } from '@/store/auth/actions';
import { useAction } from '@/store/hooks';

import { identityCodes, type SentCode, wevoCodes } from './codeServices';

const CAPTCHA_FAILED =
  'We_re_sorry__but_your_computer_or_network_may_be_sending_automated_queries__To_protect_our_users__we_can_t_process_you_request_right_now__Please_try_again_later_';

/** What the servers say of a code that can be typed again. */
const MISTYPED = ['Invalid OTP code', 'OTP entered is incorrect'];

/**
 * The expiry is read as seconds since 1970: with the clock at 1,700,000,000 and an expiry of
 * 1,700,000,120, 120 seconds are left. Without an expiry the app's own constant counts. An expiry
 * that isn't a number gives NaN.
 */
const secondsLeft = ({ expired }: SentCode) =>
  expired ? Math.round(Number(expired) - Date.now() / 1000) : AppConstants.OTP_VALID_TIME;

/** Sends the code when the screen opens, checks what was typed, and leads back when nothing can be done here. */
export const useVerification = (params: VerifyOtpRouteParams) => {
  const { title, verifyService, dataRequest, callbackSuccess, callbackFailure } = params;
  const [otpWillExpireIn, setOtpWillExpireIn] = useState<number>();
  const send = useAction({ sendOTPRequest, verifyOTPRequest });
  const { letsVerifyCaptcha } = useCaptchaVerification();
  const prove = () =>
    new Promise<string>((onCompleted, reject) => {
      letsVerifyCaptcha({ onCompleted, onFailed: () => reject(new Error(I18n.t(CAPTCHA_FAILED))) });
    });

  // Recovery is recognised by the translated title, so whoever opens the screen must pass that
  // same translation. It outranks the service named in the params.
  const isRecovery = title === I18n.t('Forgot_password');
  const isWevo = verifyService === 'wevoUpdateInfo' && !isRecovery;
  const codes = isWevo ? wevoCodes(params) : identityCodes(params, isRecovery, { ...send, prove });

  const isOpen = useRef(true);
  const leave = (message: string) => {
    // An answer may come after the screen has closed; going back then would close whichever screen
    // is in front.
    if (!isOpen.current) return;
    AppDialog.showDialogError({
      message,
      onTappedButton(close) {
        close();
        AppNavigator.goBack();
      },
    });
  };

  const countDown = (sending: Promise<SentCode>) =>
    sending.then(
      (sent) => {
        const seconds = secondsLeft(sent);
        setOtpWillExpireIn(seconds > 0 ? seconds : undefined);
        // Written as a negation so that NaN leads back too; a test for zero or less would let it
        // pass.
        if (!(seconds > 0)) leave('Error');
      },
      (reason: unknown) => {
        // Without a reason the member was told already, and may ask for another code.
        if (reason) leave(getErrorMessage(reason));
        else setOtpWillExpireIn(0);
      },
    );

  const begin = useEffectEvent(() => void countDown(codes.begin()));
  useEffect(() => {
    // The ref outlives an effect that is cleaned up and run again, as in React's strict mode, so
    // it has to be set anew here.
    isOpen.current = true;
    begin();
    return () => {
      isOpen.current = false;
    };
  }, []);

  const fail = (reason: unknown) => {
    if (!reason) return;
    const message = getErrorMessage(reason);
    if (isWevo) callbackFailure?.(message, dataRequest.loggingData);
    // A throw inside this handler makes submit reject with the bare text, and the screen stays
    // open for another try.
    if (MISTYPED.some((text) => message.includes(text))) throw message;
    leave(message);
  };

  const submit = async (isExpired: boolean, code: string) => {
    if (isExpired) {
      setOtpWillExpireIn(undefined);
      // Nothing can be checked until it's there: a second captcha would take the place of this one's.
      await countDown(codes.resend());
      return;
    }
    // The failure handler is the second argument of then, so an error thrown by callbackSuccess
    // isn't taken for a refused code.
    await codes.check(code).then((reply) => callbackSuccess(reply, dataRequest.loggingData), fail);
  };

  return { otpWillExpireIn, submit };
};
