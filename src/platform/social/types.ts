export interface FacebookProfile {
  id?: string;
  name?: string;
  email?: string;
}

export interface FacebookAnswer {
  accessToken: string;
  /** Where the window doesn't tell it, Facebook's own service does. */
  profile?: FacebookProfile;
}

export interface GoogleAnswer {
  accessToken: string;
  user: {
    id?: string;
    name?: string | null;
    givenName?: string | null;
    familyName?: string | null;
    email?: string;
    photo?: string | null;
  };
}

export interface AppleAnswer {
  identityToken: string;
  authorizationCode: string;
  /** Apple tells the name only the first time; empty afterwards. */
  givenName: string;
  familyName: string;
}

export interface TiktokToken {
  access_token: string;
  open_id: string;
}

export interface TiktokProfile {
  display_name?: string;
  avatar_url?: string;
}

export interface TiktokAnswer {
  authCode: string;
  codeVerifier: string;
  /** Where the window doesn't tell these, TikTok's own service does. */
  token?: TiktokToken;
  profile?: TiktokProfile;
}

export interface TiktokSettings {
  clientKey: string;
  /** Where TikTok sends the member back to; a link that opens this app. */
  redirectAddress: string;
}

/**
 * The providers' own login windows. Each resolves with the provider's answer, with 'cancel' when the
 * member backed out, and rejects with an Error otherwise.
 */
export interface SocialLogins {
  facebook(permissions: string[]): Promise<FacebookAnswer | 'cancel'>;
  google(settings: { iosClientId: string }): Promise<GoogleAnswer | 'cancel'>;
  /** The error's `code` is 1000 when Apple's service is unavailable. */
  apple(): Promise<AppleAnswer | 'cancel'>;
  tiktok(settings: TiktokSettings): Promise<TiktokAnswer | 'cancel'>;
}
