import { createContext, type PropsWithChildren, useContext, useRef } from 'react';

import { Captcha } from '@/platform/captcha';
import type { CaptchaHandle } from '@/platform/captcha/types';

import { settings } from '../settings';

export interface CaptchaCallbacks {
  onCompleted?: (token: string) => void;
  onFailed?: (error: Error) => void;
}

type LetsVerifyCaptcha = (callbacks: CaptchaCallbacks) => void;

const CaptchaVerificationCallbackStateCtx = createContext<LetsVerifyCaptcha>(() => undefined);

/** Proves to the services that a person asks. Each check ends in one of its callbacks; a newer one replaces it. */
export const useCaptchaVerification = () => ({
  letsVerifyCaptcha: useContext(CaptchaVerificationCallbackStateCtx),
});

/** Holds the one captcha of the app, which shows nothing until a check wants to see the person. */
export const CaptchaVerificationProvider = ({ children }: PropsWithChildren) => {
  const captcha = useRef<CaptchaHandle>(null);
  const current = useRef<CaptchaCallbacks>({});

  const letsVerifyCaptcha: LetsVerifyCaptcha = (callbacks) => {
    current.current = callbacks;
    captcha.current?.verify();
  };

  const finish = (tell: (callbacks: CaptchaCallbacks) => void) => {
    const callbacks = current.current;
    current.current = {};
    tell(callbacks);
  };

  return (
    <CaptchaVerificationCallbackStateCtx value={letsVerifyCaptcha}>
      {children}
      <Captcha
        ref={captcha}
        siteKey={settings.RECAPTCHA_SITE_KEY}
        baseUrl={settings.WEB_DOMAIN}
        onToken={(token) => finish(({ onCompleted }) => onCompleted?.(token))}
        onError={(error) => finish(({ onFailed }) => onFailed?.(error))}
      />
    </CaptchaVerificationCallbackStateCtx>
  );
};
