import { useRef } from 'react';

import { hasWebSiteOrigin } from '@/foundation/helpers/links';
import { WebviewHelper } from '@/foundation/helpers/WebviewHelper';
import { useAppSelector } from '@/store/hooks';
import { AuthSelector } from '@/store/selectors';

const { addGuestCartToken, addPostMessage, addUserCredential, removeCredentials } = WebviewHelper.webviewConfig;

/** A site that throws away what it is told would be told and loaded again for ever. */
const MOST_REPEATS = 4;

/** Gives the script that a page gets when it has loaded: the bridge, who uses the app, and what the screen adds. */
export const usePageScript = (addition: string) => {
  const user = useAppSelector(AuthSelector.getUserInfo);
  const guest = useAppSelector(AuthSelector.getUserGuestInfo);
  const last = useRef({ address: '', repeats: 0 });

  const introduction = () => {
    if (user?.access_token)
      return addUserCredential(user.access_token, user.refresh_token ?? '', user.userInfo?.field_u_alias);
    return guest?.cartToken ? addGuestCartToken(guest.cartToken) : removeCredentials();
  };

  return (address: string) => {
    // Strangers, such as a payment provider, learn nothing and keep their own `postMessage`.
    if (!hasWebSiteOrigin(address)) return '';
    const repeats = address === last.current.address ? last.current.repeats + 1 : 0;
    last.current = { address, repeats };
    const mayIntroduce = repeats <= MOST_REPEATS;
    return WebviewHelper.onWebSiteOnly([addPostMessage(), mayIntroduce ? introduction() : '', addition].join('\n'));
  };
};
