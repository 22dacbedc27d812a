/*
 * Signs in with TikTok and reads the profile. The login window may give a token at once or just a
 * code, which `exchange` then trades for a token. `login` returns token and profile together, and
 * `getUserInfo` takes that pair, going to the network when the profile is missing.
 */
import { AppConstants } from '@/foundation/constants/AppConstants';
import { settings } from '@/foundation/settings';
import { social } from '@/platform/social';
import type { TiktokAnswer, TiktokProfile, TiktokToken } from '@/platform/social/types';

import { toRecord } from '../answers';
import { OutsideApi } from '../OutsideApi';

interface TiktokLogin {
  token: TiktokToken;
  profile?: TiktokProfile;
}

const unknown = () => new Error(AppConstants.UNKNOW_ERROR_MESSAGE);

/** Turns the code that the login window gave into a token. */
const exchange = async ({ authCode, codeVerifier }: TiktokAnswer): Promise<TiktokToken> => {
  if (!authCode) throw unknown();
  const body = await OutsideApi.postForm(AppConstants.TIKTOK_REQUEST_TOKEN_URL, {
    client_key: settings.TIKTOK_CLIENT_KEY,
    client_secret: settings.TIKTOK_CLIENT_SECRET,
    code: authCode,
    grant_type: 'authorization_code',
    redirect_uri: settings.WEB_DOMAIN,
    code_verifier: codeVerifier,
  });
  // A refusal may come as a body without `access_token`; it ends in the same error as a missing
  // code.
  const token = toRecord<TiktokToken>(body);
  if (!token.access_token) throw unknown();
  return token;
};

export const TiktokAuthenticationHelper = {
  // Closing the window is a result, not an error, so callers must check for 'cancel' before they
  // use the token.
  async login(): Promise<TiktokLogin | 'cancel'> {
    // The same `WEB_DOMAIN` goes out again as `redirect_uri` in `exchange`. OAuth wants both to be
    // identical, so they must change together.
    const answer = await social.tiktok({ clientKey: settings.TIKTOK_CLIENT_KEY, redirectAddress: settings.WEB_DOMAIN });
    if (answer === 'cancel') return answer;
    // The exchange runs when there is no token yet; its failure rejects the login.
    return { token: answer.token ?? (await exchange(answer)), profile: answer.profile };
  },

  async getUserInfo({ token, profile }: TiktokLogin): Promise<TiktokProfile> {
    if (profile) return profile;
    const headers = { Authorization: `Bearer ${token.access_token}` };
    const body = await OutsideApi.get(AppConstants.TIKTOK_REQUEST_USER_INFO_URL, {}, headers);
    // The person lies two levels down, under `data.user`.
    return toRecord<TiktokProfile>(toRecord<{ data?: { user?: unknown } }>(body).data?.user);
  },
};
