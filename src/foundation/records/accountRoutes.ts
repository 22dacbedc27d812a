import type { RedirectData } from '../data/RedirectData';
import type { OtpChannel, OtpRequestData, SignInBody } from './account';

export interface LoginRouteParams {
  needRedirect: boolean;
  /** Where a guest was going when the sign-in came in between. */
  redirectData?: RedirectData;
}

/** In this order: verified, known but never verified, just registered. */
export interface CreatedAccountRouteParams {
  isAccountVerified?: boolean;
  isAccountCreated?: boolean;
  /** The verification completes a registration. */
  goFromRegisterAccount?: boolean;
  data?: OtpRequestData;
}

/** What a code was answered with: its body authorizes the next step. */
export interface VerifiedReply {
  data: SignInBody;
}

export interface VerifyOtpRouteParams {
  /** The text of "Forgot_password" tells that a code is on its way already. */
  title?: string;
  verifyType: OtpChannel;
  /** Codes of the partner ordering service in place of those that prove an account. */
  verifyService?: 'wevoUpdateInfo';
  /** `loggingData` goes back to the caller as it came. */
  dataRequest: OtpRequestData & { goFromRegisterAccount?: boolean; loggingData?: unknown };
  callbackSuccess: (reply: any, loggingData?: unknown) => void;
  callbackFailure?: (message: string, loggingData?: unknown) => void;
}

export interface ForgotPasswordRouteParams {
  type: OtpChannel;
  /** Begins as the user name. */
  value?: string;
}
