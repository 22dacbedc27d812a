/*
 * Names the account requests; each payload brings the callback through which its worker answers.
 */
import { createAction } from '@reduxjs/toolkit';

import type { ForgotPasswordPayload, ReferralCodePayload, ResetPasswordPayload, UpdateInfoUserPayload } from './types';

export const forgotPasswordRequest = createAction<ForgotPasswordPayload>('FORGOT_PASSWORD_REQUEST');
/**
 * Serves a signed-in change, with pass_current, as well as a reset by one-time code, with data.
 */
export const resetPasswordRequest = createAction<ResetPasswordPayload>('RESET_PASSWORD_REQUEST');
export const updateInfoUserRequest = createAction<UpdateInfoUserPayload>('UPDATE_INFO_CURRENT_USER_REQUEST');
export const checkValidReferralCode = createAction<ReferralCodePayload>('CHECK_VALID_REFERRAL_CODE');
