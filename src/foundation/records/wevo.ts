/** What opens the partner store with the member signed in. */
export interface WevoIframeInfo {
  wevo_estore_url: string;
  /** Seconds since 1970. */
  sso_expiry?: number;
  sso_token?: string;
}
