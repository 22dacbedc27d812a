/*
 * Runs the sign-in of Facebook, Google, TikTok or Apple and brings the outcome into one shape, a
 * SocialGrant or 'cancel'. The table at the end picks a function by provider key; the function
 * awaits its provider, returns early on a cancel, and otherwise packs the tokens as string fields
 * for the identity service. The profile stays a function because it can cost another request or
 * need the record of the new account. Other failures reject the promise, so a caller has to handle
 * them besides 'cancel'.
 */
import { getErrorMessage } from '@/foundation/helpers/errors';
import { analyzeName } from '@/foundation/helpers/people';
import type { SocialProfile, SocialProvider, SocialSignUpData, UserInfo } from '@/foundation/records/account';
import { settings } from '@/foundation/settings';
import { I18n } from '@/foundation/texts/I18n';
import { social } from '@/platform/social';

import { FacebookAuthenticationHelper } from './FacebookAuthenticationHelper';
import { TiktokAuthenticationHelper } from './TiktokAuthenticationHelper';

/** What a provider's window has brought. */
export interface SocialGrant {
  /** With these the identity service opens a session. */
  fields: { grant_type: string; type: SocialSignUpData['type']; [field: string]: string };
  /** What a registration can start from; the record is that of the new account. */
  getProfile: (record: UserInfo) => Promise<SocialProfile> | SocialProfile;
}

/**
 * In milliseconds, to match Date.now(): 60 days come to 5,184,000,000.
 */
const SIXTY_DAYS = 60 * 24 * 60 * 60 * 1000;
/** TikTok tells no e-mail address, and an account needs one. */
const TIKTOK_MAIL_DOMAIN = 'tiktok.com';
const APPLE_UNAVAILABLE = 1000;

/**
 * The result is a moment in milliseconds since 1970, not a duration, counted from the call and not
 * read from the provider's answer. It is a string because the fields of a SocialGrant admit
 * nothing else.
 */
const expiry = () => String(Date.now() + SIXTY_DAYS);

/**
 * A middle name goes in front of the given name: given "An", middle "Van", family "Le" become
 * givenName "Van An" and familyName "Le". When analyzeName finds nothing, both parts are empty
 * strings, not undefined.
 */
const splitName = (name?: string) => {
  const { given = '', middle, family = '' } = analyzeName(name) ?? {};
  return { givenName: middle ? `${middle} ${given}` : given, familyName: family };
};

const facebook = async (): Promise<SocialGrant | 'cancel'> => {
  const answer = await FacebookAuthenticationHelper.login();
  if (answer === 'cancel') return answer;
  return {
    fields: {
      grant_type: 'facebook_login_grant',
      facebook_access_token: answer.accessToken,
      facebook_token_expires_in: expiry(),
      type: 'fb',
    },
    async getProfile() {
      const profile = await FacebookAuthenticationHelper.getUserInfo(answer);
      // The split names are spread last, so they win over fields of the same name in the profile.
      return { ...profile, ...splitName(profile.name) };
    },
  };
};

const google = async (): Promise<SocialGrant | 'cancel'> => {
  const answer = await social.google({ iosClientId: settings.IOS_GG_CLIENT_ID });
  // An answer without an access token counts as a cancel too, so the grant below is never built
  // around a missing token.
  if (answer === 'cancel' || !answer.accessToken) return 'cancel';
  return {
    fields: {
      grant_type: 'google_login_grant',
      google_access_token: answer.accessToken,
      google_token_expires_in: expiry(),
      type: 'gg',
    },
    getProfile: () => answer.user as SocialProfile,
  };
};

const tiktok = async (): Promise<SocialGrant | 'cancel'> => {
  // What this handler returns takes the place of the login answer, so a cancel recognised here
  // meets the same check below as one that login returns itself.
  const answer = await TiktokAuthenticationHelper.login().catch((error: unknown) => {
    const reason = getErrorMessage(error);
    // Some ways of backing out come as an error.
    if (reason.includes('cancelled')) return 'cancel' as const;
    throw new Error(`Error: ${reason}`);
  });
  if (answer === 'cancel') return answer;
  const { access_token, open_id } = answer.token;
  return {
    fields: { grant_type: 'tiktok_login_grant', access_token, open_id, type: 'tiktok' },
    async getProfile() {
      const { display_name } = await TiktokAuthenticationHelper.getUserInfo(answer);
      // TikTok's open_id becomes the part before the @, so different open_ids give different
      // addresses.
      return { field_u_alias: display_name, email: `${open_id}@${TIKTOK_MAIL_DOMAIN}` };
    },
  };
};

const apple = async (): Promise<SocialGrant | 'cancel'> => {
  const answer = await social.apple().catch((error: unknown) => {
    // This one code is turned into a translated message; any other error goes on unchanged, with
    // its own code and message.
    if ((error as { code?: unknown }).code !== APPLE_UNAVAILABLE) throw error;
    throw new Error(
      I18n.t(
        'Apple_Authentication_Service_is_currently_unavailable__Please_check_your_Setting_again_or_try_again_later_',
      ),
    );
  });
  if (answer === 'cancel') return answer;
  const { identityToken, authorizationCode, givenName, familyName } = answer;
  return {
    fields: {
      grant_type: 'apple_login_grant',
      id_token: identityToken,
      code: authorizationCode,
      name: givenName + familyName,
      type: 'apple',
    },
    // The names come from Apple's answer but the address from the account's record, so the account
    // has to exist before this is called.
    getProfile: ({ mail }) => ({ givenName, familyName, email: mail }),
  };
};

/** Opens a provider's window. The app has nothing to do after "cancel". */
export const socialGrants: Record<SocialProvider, () => Promise<SocialGrant | 'cancel'>> = {
  fb: facebook,
  google,
  tiktok,
  apple,
};
