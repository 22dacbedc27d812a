/*
 * Defines the actions for signing in and out, registration, the member's record and account
 * settings. Requests hand their payload, mostly with callbacks, to workers; the other actions
 * write a piece of the auth state. Signing out is both at once: the reducer clears the member as
 * soon as the request is dispatched, and the callback in its payload tells the screen when the
 * work is done.
 */
import { createAction } from '@reduxjs/toolkit';

import type {
  LastLoginInfo,
  LoginType,
  ProfileCampaignNotice,
  SignInBody,
  UserRecordReply,
  WevoSessionInfo,
} from '@/foundation/records/account';
import type { DailyMissionRecord } from '@/foundation/records/missions';

import { asyncTypes } from '../asyncTypes';
import type { SplitCallbacks } from '../RequestCallback';
import type * as payloads from './types';

/**
 * Gives `LOGIN_REQUEST`, `LOGIN_SUCCESS` and `LOGIN_FAILED`, typed as literals and not as plain
 * strings.
 */
const LOGIN = asyncTypes('LOGIN');
const GET_USER_INFO = asyncTypes('GET_USER_INFO');
const UPDATE_INFO_USER = asyncTypes('UPDATE_INFO_USER');

// Sign-in and sign-out.
export const loginRequest = createAction<payloads.SignInPayload>(LOGIN.REQUEST);
export const loginSocialRequest = createAction<payloads.SocialSignInPayload>('LOGIN_SOCIAL_REQUEST');
/**
 * Replaces the whole user in the store, so a record held for an earlier session goes with it. The
 * new record follows through `getUserInfoSuccess`.
 */
export const loginSuccess = createAction<{ userInfo: SignInBody }>(LOGIN.SUCCESS);
export const loginBiometricSocial = createAction<unknown>('LOGIN_BIOMETRIC_SOCIAL');
export const onSaveLoginType = createAction<LoginType>('ON_SAVE_LOGIN_TYPE');
/**
 * What it stores outlives sign-out, as do the login type and the biometric flag.
 */
export const saveLastLogin = createAction<LastLoginInfo>('SAVE_LAST_LOGIN_INFO');
/**
 * Says whether a name and password lie behind the biometric prompt. `forgetCredential` sets it
 * from what storage really holds after the deletion, so a failed deletion doesn't turn it off by
 * mistake.
 */
export const updateBiometricPromptEnable = createAction<boolean>('UPDATE_BIOMETRIC_PROMPT_ENABLE');
/**
 * With `needKillThisSession` set to false the session stays alive at the service and is forgotten
 * only on the phone.
 */
export const logoutRequest = createAction<payloads.LogoutPayload | undefined>('LOGOUT_REQUEST');

// Registration and one-time codes.
export const registerAccountRequest = createAction<payloads.RegisterPayload>('REGISTER_ACCOUNT_REQUEST');
export const checkExistAccountRequest = createAction<payloads.CheckAccountPayload>('CHECK_EXIST_ACCOUNT_REQUEST');
export const sendOTPRequest = createAction<payloads.SendOtpPayload>('SEND_OTP_REQUEST');
export const verifyOTPRequest = createAction<payloads.VerifyOtpPayload>('VERIFY_OTP_REQUEST');
export const resendOTPRequest = createAction<payloads.ResendOtpPayload>('RESEND_OTP_REQUEST');

// The member's own record.
export const getUserInfoRequest = createAction(GET_USER_INFO.REQUEST);
/**
 * Has no effect when nobody is signed in or the reply has no `data`.
 */
export const getUserInfoSuccess = createAction<UserRecordReply>(GET_USER_INFO.SUCCESS);
/** Games played today. */
export const updateUserInfo = createAction<number>('UPDATE_USER_INFO');
export const updateUserWevoSessionInfo = createAction<WevoSessionInfo>('UPDATE_USER_WEVO_SESSION_INFO');
/**
 * Dispatching it with undefined takes the notice away.
 */
export const updateNeedShowCompleteProfileCampaignMessage = createAction<ProfileCampaignNotice | undefined>(
  'UPDATE_NEED_SHOW_COMPLETE_PROFILE_CAMPAIGN_MESSAGE',
);
/**
 * Replaces the whole list; missions are not merged.
 */
export const updateListDailyMission = createAction<DailyMissionRecord[]>('UPDATE_LIST_DAILY_MISSION');

// Account settings.
export const updateInfoCurrentUserRequest = createAction<payloads.UpdateInfoPayload>(UPDATE_INFO_USER.REQUEST);
export const updateNotificationRequest =
  createAction<payloads.UpdateNotificationPayload>('UPDATE_NOTIFICATION_REQUEST');
export const unLinkSocialRequest = createAction<payloads.UnlinkSocialPayload>('UNLINK_SOCIAL_REQUEST');
export const checkPasswordRequest = createAction<payloads.CheckPasswordPayload>('CHECK_PASSWORD_REQUEST');
/**
 * Success and failure come back through separate callbacks, so the reason for a failure never
 * mixes with the list.
 */
export const getReasonDeleteAccountRequest = createAction<SplitCallbacks<payloads.DeleteAccountReason[]>>(
  'GET_REASON_DELETE_ACCOUNT_REQUEST',
);
/** Answers with the text of the confirmation. */
export const deleteAccountRequest = createAction<SplitCallbacks<string>>('DELETE_ACCOUNT_REQUEST');
export const confirmDeleteAccountRequest = createAction<payloads.ConfirmDeleteAccountPayload>(
  'CONFIRM_DELETE_ACCOUNT_REQUEST',
);
