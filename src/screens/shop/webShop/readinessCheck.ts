import { WebviewHelper } from '@/foundation/helpers/WebviewHelper';
import type { AuthUser } from '@/foundation/records/account';

const { addLocalStorageChecker } = WebviewHelper.webviewConfig;

/** Lets a page of the web shop report itself as ready once it knows this member. */
export const memberCheck = (user?: AuthUser | null) =>
  addLocalStorageChecker({
    isWebView: 'true',
    access_token: user?.access_token ?? '',
    refresh_token: user?.refresh_token ?? '',
    aliasUser: user?.userInfo?.field_u_alias,
  });

export const guestCheck = (cartToken: string) => addLocalStorageChecker({ isWebView: 'true', guest_token: cartToken });
