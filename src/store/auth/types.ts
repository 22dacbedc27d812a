import type {
  AuthUser,
  LastLoginInfo,
  LoginType,
  OtpChannel,
  OtpRequestData,
  ProfileCampaignNotice,
  SignInBody,
  SocialLinkKey,
  SocialProvider,
  SocialSignUpData,
} from '@/foundation/records/account';
import type { ApiError } from '@/foundation/records/api';
import type { DailyMissionRecord } from '@/foundation/records/missions';
import type { EntityId } from '@/foundation/records/paging';

import type { RequestCallback, SplitCallbacks } from '../RequestCallback';

export interface GuestInfo {
  cartToken: string;
}

export interface AuthState {
  /** Null once a guest's cart was opened. */
  user?: AuthUser | null;
  guest?: GuestInfo;
  productsInCart: number;
  lastLoginType: LoginType;
  lastLoginInfo?: LastLoginInfo;
  /** A password lies behind the biometric prompt. */
  isBiometricPromptEnable: boolean;
  needShowCompleteProfileCampaignMessage?: ProfileCampaignNotice;
  /** The missions that the member started today. */
  dailyMissions: DailyMissionRecord[];
}

export interface SignInPayload {
  /** The user name when it is an e-mail address, else empty. */
  email: string;
  /** The dial code and the user name when it is a number, else empty. */
  phone: string;
  password: string;
  fcm_token: string;
  type: LoginType;
  callback: RequestCallback<SignInBody, ApiError>;
}

export interface SocialSignInPayload {
  loginType: SocialProvider;
  callback: RequestCallback<SignInBody | SocialSignUpData, ApiError | string>;
}

/** The fields of the registration forms, as they are sent. */
export interface RegisterFields {
  check_account_exist: boolean;
  [field: string]: unknown;
}

export type CheckAccountPayload = RegisterFields & { callback: RequestCallback<RegisterFields> };
export type RegisterPayload = RegisterFields & { callback: RequestCallback<OtpRequestData> };

export interface SendOtpPayload {
  type: OtpChannel;
  data: OtpRequestData;
  callback: RequestCallback<Partial<OtpRequestData>>;
}

export interface VerifyOtpPayload {
  data: OtpRequestData;
  otp: string;
  type: OtpChannel;
  /** Gets the whole reply; its `data` authorizes a password reset. */
  callback: RequestCallback<{ data: SignInBody }>;
}

export interface ResendOtpPayload {
  data: OtpRequestData;
  callback: RequestCallback<unknown>;
}

export interface LogoutPayload {
  /** False when the server has already ended the session; true unless given. */
  needKillThisSession?: boolean;
  completedCallBack?: () => void;
}

export interface UpdateInfoPayload extends SplitCallbacks {
  submitData: Record<string, unknown>;
  /** "aliasOnly" changes the nickname alone. */
  apiType?: 'aliasOnly';
}

export interface UpdateNotificationPayload {
  submitData: Record<string, unknown>;
  onError?: (message?: string) => void;
}

export interface UnlinkSocialPayload {
  socialTypeKey: SocialLinkKey;
  securePassword: string;
  onError?: (message?: string) => void;
}

export interface DeleteAccountReason {
  tid: EntityId;
  name: string;
}

export interface ConfirmDeleteAccountPayload extends SplitCallbacks {
  submitData: { reason: EntityId; other_text?: string };
}

export interface CheckPasswordPayload {
  submitData: { password: string };
  /** Called with a message when the password was refused, with nothing when it was right. */
  callback: (message?: string) => void;
}
