/*
 * Takes up the redirect kept in the store once the home screen has focus. The target is removed
 * before it is used, so it leads somewhere at most once.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { AppDialog } from '@/navigation/AppDialog';
import { navigateToFunction } from '@/navigation/redirection/navigateToFunction';
import { actions } from '@/store/actions';
import { useAction, useAppSelector } from '@/store/hooks';
import { AppSelector, AuthSelector } from '@/store/selectors';

/** Milliseconds in which the person can read where the way leads. */
const DELAY = 2000;

/** Brings a member to where the sign-in came in between. */
export const useRedirectAfterSignIn = () => {
  // Without focus the target stays in the store and waits.
  const isFocused = useIsFocused();
  const isMember = !!useAppSelector(AuthSelector.getUserInfo)?.access_token;
  const target = useAppSelector(AppSelector.getAfterAuthRedirectData);
  const { needNavigateAfterAuthenticated } = useAction(actions);
  useEffect(() => {
    if (!isFocused || !target) return;
    // Cleared for guests too, so an old target cannot fire at a later sign-in.
    needNavigateAfterAuthenticated(undefined);
    if (!isMember) return;
    AppDialog.showToast('Redirecting...', { marginBottom: 100 });
    // Clearing the target runs this effect again. The timer survives that because the effect
    // returns no cleanup; one that cleared the timer would cancel the redirect.
    setTimeout(() => navigateToFunction(target.type, target.action, target.data), DELAY);
  }, [isFocused, isMember, target, needNavigateAfterAuthenticated]);
};
