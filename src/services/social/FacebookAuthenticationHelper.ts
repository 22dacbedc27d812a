/*
 * Opens the Facebook login and finds out who signed in. The answer of `login` goes into
 * `getUserInfo`, which asks the Graph API when the answer carries no profile.
 */
import { settings } from '@/foundation/settings';
import { hmac } from '@/platform/hmac';
import { social } from '@/platform/social';
import type { FacebookAnswer, FacebookProfile } from '@/platform/social/types';

import { toRecord } from '../answers';
import { OutsideApi } from '../OutsideApi';

const PROFILE_ADDRESS = 'https://graph.facebook.com/v13.0/me';

export const FacebookAuthenticationHelper = {
  // The 'email' permission is needed for the e-mail field that `getUserInfo` asks for.
  login: () => social.facebook(['public_profile', 'email']),

  async getUserInfo({ accessToken, profile }: FacebookAnswer): Promise<FacebookProfile> {
    if (profile) return profile;
    // Proves that the request comes from the app; the secret itself stays here.
    const secret = settings.FB_APP_SECRET;
    // The proof is the token's HMAC-SHA256 with the secret as key, so it must be made anew for
    // each token. Without a configured secret it stays undefined.
    const appsecret_proof = secret ? await hmac.sha256(secret, accessToken) : undefined;
    const query = { fields: 'id,name,email', access_token: accessToken, appsecret_proof };
    return OutsideApi.get(PROFILE_ADDRESS, query).then(toRecord<FacebookProfile>);
  },
};
