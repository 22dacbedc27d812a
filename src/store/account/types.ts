import type { OtpRequestData, SignInBody } from '@/foundation/records/account';
import type { ApiError } from '@/foundation/records/api';

import type { FlagCallback, RequestCallback } from '../RequestCallback';

export interface ForgotPasswordPayload {
  /** One of the two is empty. */
  email: string;
  phone: string;
  callback: RequestCallback<OtpRequestData>;
}

export interface ResetPasswordPayload {
  pass: string;
  pass_confirm: string;
  /** A change of password by a signed-in member. */
  pass_current?: string;
  /** A reset: what the one-time code was answered with. */
  data?: SignInBody;
  callback: FlagCallback;
}

/** The profile fields of a first social sign-up, with the authorization of the new account. */
export interface UpdateInfoUserPayload {
  userToken?: string;
  callback: FlagCallback;
  [field: string]: unknown;
}

export interface ReferralCodePayload {
  code: string;
  callback: RequestCallback<'success', 'error' | ApiError>;
}
