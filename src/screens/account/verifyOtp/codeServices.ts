/*
 * Gives two ways of sending and checking one-time codes the same three operations, so that a
 * caller need not know which service is behind them. The identity variant wraps store actions with
 * callbacks into promises and adds captcha tokens; the partner variant calls its requests
 * directly.
 */
import type { VerifiedReply, VerifyOtpRouteParams } from '@/foundation/records/accountRoutes';
import { wevoRequests } from '@/services/wevoRequests';
import type { RequestCallback } from '@/store/RequestCallback';
import type { SendOtpPayload, VerifyOtpPayload } from '@/store/auth/types';

/** When the code stops being valid, in seconds since 1970. */
export interface SentCode {
  expired?: number | string;
}

export interface CodeService {
  begin: () => Promise<SentCode>;
  resend: () => Promise<SentCode>;
  check: (code: string) => Promise<VerifiedReply | object>;
}

interface Identity {
  sendOTPRequest: (payload: SendOtpPayload) => void;
  verifyOTPRequest: (payload: VerifyOtpPayload) => void;
  /** Gives a fresh captcha token. */
  prove: () => Promise<string>;
}

const answer = <Result>(ask: (callback: RequestCallback<Result>) => void) =>
  new Promise<Result>((resolve, reject) => {
    // Any truthy result counts as success, even an empty object. Otherwise the promise rejects
    // with the reason, which may be undefined.
    ask((result, reason) => (result ? resolve(result) : reject(reason)));
  });

/** The identity service proves accounts. A forgotten password brings its first code along. */
export const identityCodes = (
  { verifyType: type, dataRequest: data }: VerifyOtpRouteParams,
  isSentAlready: boolean,
  { sendOTPRequest, verifyOTPRequest, prove }: Identity,
): CodeService => {
  // The token is spread in last, so it replaces one already in the data.
  const send = (g_recaptcha: string) =>
    answer<SentCode>((callback) => sendOTPRequest({ type, data: { ...data, g_recaptcha }, callback }));
  return {
    // If a code is already out, the route data answers in place of a new request. A first sending
    // carries an empty token, a resend a fresh one.
    begin: () => (isSentAlready ? Promise.resolve(data) : send('')),
    resend: () => prove().then(send),
    check: async (otp) => {
      // Each check gets its own token. If none can be had, the code is not submitted.
      const g_recaptcha = await prove();
      return answer((callback) => verifyOTPRequest({ otp, type, data: { ...data, g_recaptcha }, callback }));
    },
  };
};

/** The partner ordering service proves contact data with codes of its own. */
export const wevoCodes = ({ verifyType, dataRequest }: VerifyOtpRouteParams): CodeService => {
  // Maps the field names of the route data to those the partner requests take.
  const contact = { uid: dataRequest.uid, email: dataRequest.mail, phoneNumber: dataRequest.phone };
  const send = () => wevoRequests.sendWevoOTP(verifyType, contact);
  return {
    begin: send,
    resend: send,
    check: (passCode) => wevoRequests.verifyWevoOTP(verifyType, { ...contact, passCode }),
  };
};
