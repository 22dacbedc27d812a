import { useEffect, useEffectEvent } from 'react';

import { actions } from '@/store/actions';
import { useAction, useAppSelector } from '@/store/hooks';
import { AuthSelector } from '@/store/selectors';

/** A guest whom a link led straight into the app needs a cart too. */
export const useGuestCart = () => {
  const isMember = !!useAppSelector(AuthSelector.getUserInfo)?.access_token;
  const guest = useAppSelector(AuthSelector.getUserGuestInfo);
  const { getTokenCartGuestRequest } = useAction(actions);
  const openCart = useEffectEvent(() => {
    if (!isMember && !guest?.cartToken) getTokenCartGuestRequest();
  });
  useEffect(() => openCart(), []);
};
