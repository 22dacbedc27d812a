/*
 * Runs the provider logins and brings their different endings into one shape: an answer, 'cancel'
 * or a rejection. Facebook, Google and Apple go through native SDKs, whereas TikTok opens a web
 * login page and its outcome is read from the query of the address that comes back.
 */
import { getFacebookSdk } from '../appEvents/facebookSdk';
import { openLoginPage, queryValue } from '../links/loginReturn';
import { random } from '../random';
import type { SocialLogins } from './types';

/**
 * Required at the call rather than at import, so this code loads the native module only once a
 * Google login starts.
 */
const google = () =>
  require('@react-native-google-signin/google-signin') as typeof import('@react-native-google-signin/google-signin');
const apple = () => require('expo-apple-authentication') as typeof import('expo-apple-authentication');

const TIKTOK_LOGIN_PAGE = 'https://www.tiktok.com/v2/auth/authorize/';

const codeOf = (error: unknown) => (error as { code?: unknown } | undefined)?.code;

export const social: SocialLogins = {
  async facebook(permissions) {
    const sdk = getFacebookSdk();
    if (!sdk) throw new Error('Facebook login is not available');
    const { isCancelled } = await sdk.LoginManager.logInWithPermissions(permissions);
    if (isCancelled) return 'cancel';
    const token = await sdk.AccessToken.getCurrentAccessToken();
    if (!token) throw new Error('Facebook gave no access token');
    return { accessToken: token.accessToken };
  },

  async google({ iosClientId }) {
    const { GoogleSignin, statusCodes } = google();
    // These arrive as errors but end as 'cancel': a login that is already running or missing Play
    // services are not reported as failures.
    const silent: unknown[] = [
      statusCodes.SIGN_IN_CANCELLED,
      statusCodes.IN_PROGRESS,
      statusCodes.PLAY_SERVICES_NOT_AVAILABLE,
    ];
    try {
      GoogleSignin.configure({ iosClientId, forceCodeForRefreshToken: true });
      await GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: true });
      // Signed out, so that the member can choose the account each time.
      await GoogleSignin.signOut().catch(() => {});
      const answer = await GoogleSignin.signIn();
      // A cancel can come as an answer here or as SIGN_IN_CANCELLED in the catch below; both end
      // alike.
      if (answer.type === 'cancelled') return 'cancel';
      // The sign-in answer holds the user but not the access token, which takes this second call.
      const { accessToken } = await GoogleSignin.getTokens();
      return { accessToken, user: answer.data.user };
    } catch (error) {
      if (silent.includes(codeOf(error))) return 'cancel';
      throw error;
    }
  },

  async apple() {
    const { AppleAuthenticationCredentialState, AppleAuthenticationScope, getCredentialStateAsync, signInAsync } =
      apple();
    try {
      const { EMAIL, FULL_NAME } = AppleAuthenticationScope;
      const answer = await signInAsync({ requestedScopes: [EMAIL, FULL_NAME] });
      // Asks Apple about the user just received; a state other than AUTHORIZED, such as revoked,
      // counts as a cancel and not as an error.
      const state = await getCredentialStateAsync(answer.user);
      if (state !== AppleAuthenticationCredentialState.AUTHORIZED) return 'cancel';
      return {
        identityToken: answer.identityToken ?? '',
        authorizationCode: answer.authorizationCode ?? '',
        givenName: answer.fullName?.givenName ?? '',
        familyName: answer.fullName?.familyName ?? '',
      };
    } catch (error) {
      if (codeOf(error) === 'ERR_REQUEST_CANCELED') return 'cancel';
      if (codeOf(error) === 'ERR_REQUEST_UNKNOWN') throw Object.assign(new Error(String(error)), { code: 1000 });
      throw error;
    }
  },

  async tiktok({ clientKey, redirectAddress }) {
    if (!clientKey) throw new Error('TikTok login is not available');
    // The same value must go into the page's query and to `openLoginPage`.
    const state = random.uuid();
    const query = {
      client_key: clientKey,
      scope: 'user.info.basic',
      response_type: 'code',
      redirect_uri: redirectAddress,
      state,
    };
    const page = `${TIKTOK_LOGIN_PAGE}?${Object.entries(query)
      .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
      .join('&')}`;
    const back = await openLoginPage(page, state);
    // Has to come before the next check, which would otherwise throw 'access_denied' as a failure.
    if (!back || queryValue(back, 'error') === 'access_denied') return 'cancel';
    const failure = queryValue(back, 'error_description') ?? queryValue(back, 'error');
    if (failure) throw new Error(failure);
    return { authCode: queryValue(back, 'code') ?? '', codeVerifier: '' };
  },
};
