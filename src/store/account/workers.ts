/*
 * Ties each account action to a call on accountRequests and reports the outcome through the
 * callback in the payload. The callback is split off first, so only the remaining fields are
 * passed on as data.
 */
import type { ApiError } from '@/foundation/records/api';
import { accountRequests } from '@/services/accountRequests';

import { answer, askLoading, whileLoading } from '../ask';
import { logoutRequest } from '../auth/actions';
import { forgetCredential } from '../auth/forgetCredential';
import { getSpeaker } from '../auth/session';
import { call, put, select } from '../effects';
import { latest } from '../latest';
import * as actions from './actions';

export const accountWorkers = [
  latest(actions.forgotPasswordRequest, ({ callback, ...contact }) =>
    answer(callback, () => whileLoading(() => accountRequests.forgotPass(contact))),
  ),
  // The service has ended every session of the member by then.
  latest(actions.resetPasswordRequest, ({ callback, ...fields }) =>
    askLoading(
      function* () {
        // A failure here skips the steps below, so a refused password leaves the stored credential
        // and the session as they were.
        yield* call(accountRequests.resetPass, fields);
        // This runs for signed-out members too, since the old password no longer works for either.
        yield* forgetCredential();
        // Someone who resets by one-time code while signed out has no authorization, and then no
        // logout is dispatched.
        const isSignedIn = (yield* select(getSpeaker)).authorization !== undefined;
        if (isSignedIn) yield* put(logoutRequest({ needKillThisSession: false }));
      },
      () => callback(true),
      (reason) => callback(false, reason),
    ),
  ),
  latest(actions.checkValidReferralCode, ({ code, callback }) =>
    askLoading(
      () => accountRequests.isValidReferralCode(code),
      (isValid) => (isValid ? callback('success') : callback(null, 'error')),
      (_reason, error) => callback(null, error as ApiError),
    ),
  ),
  latest(actions.updateInfoUserRequest, ({ callback, userToken, ...fields }) =>
    askLoading(
      () => accountRequests.completeProfile(fields, userToken),
      () => callback(true),
      (reason) => callback(false, reason),
    ),
  ),
];
