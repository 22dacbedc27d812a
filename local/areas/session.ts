/*
 * Issues form tokens, opens sessions for members who prove their password, shows the signed-in
 * member's own record and ends the session. Sign-in and sign-out run inside `withFormToken`, whose
 * tokens are kept per world by the first route.
 */
import { Answer, refuse, signedIn } from '../answers';
import { openCode } from '../codes';
import { findMember, formTokens, openSession, sessions, tokenOf, withFormToken } from '../members';
import { newToken } from '../newToken';
import type { Call, Routes } from '../routes';

/**
 * The password is checked before the state, so that only someone who knows it learns that an
 * account is blocked or unverified.
 */
const signIn = ({ world, body }: Call) => {
  const member = findMember(world, body);
  if (!member || member.password !== body.password) {
    throw refuse(401, 'Sorry, your email, mobile number or password is incorrect.');
  }
  if (member.state === 'blocked') throw refuse(400, 'Your account is temporarily blocked.');
  if (member.state === 'unverified') {
    // The refusal carries the uid and hash of a newly opened code, which `sendCode` and `useCode`
    // need to find it again.
    const data = { ...openCode(world, member), last_accessed_time: '0' };
    throw refuse(400, 'Your account is not verified yet.', { data });
  }
  return openSession(world, member);
};

/** The way in and out: form token, sign-in, own record, sign-out. */
export const session: Routes = {
  'POST /identity/session/token': ({ world }) => {
    const token = newToken();
    formTokens(world).add(token);
    return new Answer(200, token, { 'Content-Type': 'text/plain; charset=utf-8' });
  },
  'POST /identity/api/user/login': withFormToken(signIn),
  'GET /identity/api/user/info': (call) => {
    const { profile, social } = signedIn(call);
    return { data: profile, social_link: social, is_admin: 0 };
  },
  'POST /identity/api/user/logout': withFormToken((call) => {
    signedIn(call);
    sessions(call.world).delete(tokenOf(call.headers.authorization));
    return { status: 1, data: null, message: 'Signed out.' };
  }),
};
