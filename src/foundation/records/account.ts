import type { EntityId } from './paging';

export type LoginType = 'password' | 'social' | 'biometric';

export interface LoyaltyInfo {
  TierCode?: string;
  PointsBAL?: number;
  PointsToNextTier?: number;
  CMCEarnedPoints?: number;
  ExpiryDate?: string;
}

/** The member's own record, kept as the identity service sends it. */
export interface UserInfo {
  entity_id: EntityId;
  mail?: string;
  field_first_name?: string;
  field_last_name?: string;
  field_u_alias?: string;
  field_u_gender?: string;
  field_u_birth_date?: string;
  field_mobile_number?: { title?: string };
  field_is_verified_phone_number?: string;
  field_country?: string;
  field_u_profile_description?: string;
  user_picture?: { absolute_url?: string; url?: string };
  user_loyalty?: LoyaltyInfo;
  field_u_play_game_times?: number;
  field_u_forum_topic_count?: number | string;
  field_u_forum_comment_count?: number | string;
  field_u_first_login?: string;
  /** The loyalty member id, shown as the referral code. */
  field_ascentis_member_id?: string;
  field_cooking_level?: EntityId;
  field_cuisine_types?: EntityId[];
  field_key_ingredients?: EntityId[];
  field_dietary_preferences?: EntityId[];
  // The notification switches, as text booleans.
  field_u_noti_message_chat?: string;
  field_u_noti_message_recipe?: string;
  field_u_noti_message_article?: string;
  field_u_noti_message_event?: string;
  field_u_noti_message_shop?: string;
  field_u_noti_mentions_replies?: string;
  field_u_noti_comments_on_post?: string;
  field_u_noti_new_followers?: string;
  field_u_noti_new_posts_of_users?: string;
  field_u_noti_point_earned_redemp?: string;
  [other: string]: unknown;
}

export type SocialLinkKey = 'social_auth_facebook' | 'social_auth_google' | 'social_auth_tiktok_decouple';

/** Which social accounts are linked: any value other than none, false, 0 or "" means linked. */
export type SocialLink = Partial<Record<SocialLinkKey, unknown>>;

/** The answer to the request for the member's own record. */
export interface UserRecordReply {
  data: UserInfo;
  social_link?: SocialLink;
  is_admin?: number;
}

/** The body of a sign-in, kept as received. */
export interface SignInBody {
  token_type: string;
  /** A person is signed in exactly when this is present. */
  access_token: string;
  refresh_token?: string;
  [other: string]: unknown;
}

export interface WevoSessionInfo {
  /** Seconds since 1970. */
  sso_expiry?: number;
  [other: string]: unknown;
}

export interface AuthUser extends SignInBody {
  userInfo?: UserInfo;
  socialLink?: SocialLink;
  /** 1 for an administrator. */
  isAdmin?: number;
  wevoSessionInfo?: WevoSessionInfo;
}

export interface LastLoginInfo {
  /** Milliseconds since 1970. */
  timeStamp: number;
  userId: EntityId;
}

/** The notice that the home screen shows once to a member whose profile is not complete. */
export interface ProfileCampaignNotice {
  message?: { title?: string; message?: string };
}

/** What names an account while its one-time code is asked for. */
export interface OtpRequestData {
  uid: EntityId;
  hash: string;
  mail?: string;
  phone?: string;
  /** Seconds since 1970. */
  expired?: number;
  g_recaptcha?: string;
}

/** Where a one-time code goes. */
export type OtpChannel = 'email' | 'sms';

export type SocialProvider = 'fb' | 'google' | 'tiktok' | 'apple';

/** What the provider knows of the person. */
export interface SocialProfile {
  givenName?: string;
  familyName?: string;
  email?: string;
  field_u_alias?: string;
  [other: string]: unknown;
}

/** What a first social sign-in hands to registration. */
export interface SocialSignUpData {
  needRegister: true;
  /** As registration sends it. */
  type: 'gg' | 'fb' | 'apple' | 'tiktok';
  dataSocial: SocialProfile;
  /** The new account's record, with the authorization under which registration completes it. */
  dataUser: { token: string; is_admin: number; [other: string]: unknown };
}
