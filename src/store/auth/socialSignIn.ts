import { LOGIN_TYPE } from '@/foundation/constants/LOGIN_TYPE';
import { readPushToken } from '@/foundation/helpers/readPushToken';
import type { SignInBody, SocialSignUpData, UserRecordReply } from '@/foundation/records/account';
import { authorizationOf, sessionRequests } from '@/services/sessionRequests';
import { type SocialGrant, socialGrants } from '@/services/social/socialGrants';

import { ask, whileLoading } from '../ask';
import { call, put, select, type Worker } from '../effects';
import { getUserInfoSuccess, loginSuccess } from './actions';
import { forgetCredential } from './forgetCredential';
import { getSpeaker } from './session';
import { beginSession } from './signIn';
import type { SocialSignInPayload } from './types';

/** A service that doesn't say "false" means a new account. */
const isNew = ({ data }: UserRecordReply) => String(data.field_u_first_login).toLowerCase() !== 'false';

const signUpData = async (
  { fields, getProfile }: SocialGrant,
  session: SignInBody,
  record: UserRecordReply,
): Promise<SocialSignUpData> => ({
  needRegister: true,
  type: fields.type,
  dataSocial: await getProfile(record.data),
  dataUser: { ...record, is_admin: record.is_admin ?? 0, token: authorizationOf(session) },
});

/** Gives what the screen goes on with; nothing when the account was linked to the member who is signed in. */
function* exchange(grant: SocialGrant): Worker<SignInBody | SocialSignUpData | undefined> {
  const self = (yield* select(getSpeaker)).authorization;
  const fcm_token = yield* call(readPushToken);
  const session = yield* call(sessionRequests.exchangeSocialToken, { ...grant.fields, fcm_token });
  const record = yield* call(sessionRequests.getCurrentUser, authorizationOf(session));
  if (isNew(record)) return yield* call(signUpData, grant, session, record);

  if (!self) {
    yield* forgetCredential();
    yield* beginSession(session, LOGIN_TYPE.SOCIAL, record);
    return session;
  }
  // Whoever has signed out meanwhile stays signed out.
  if (self === (yield* select(getSpeaker)).authorization) {
    yield* put(loginSuccess({ userInfo: session }));
    yield* put(getUserInfoSuccess(record));
  }
  return undefined;
}

/** Signs in with the account of a provider, or links it when somebody is signed in. */
export const signInSocially = ({ loginType, callback }: SocialSignInPayload): Worker =>
  ask(
    function* () {
      const grant = yield* call(socialGrants[loginType]);
      return grant === 'cancel' ? undefined : yield* whileLoading(() => exchange(grant));
    },
    (outcome) => outcome && callback(outcome),
    (reason) => callback(null, reason),
  );
