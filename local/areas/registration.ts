/*
 * Creates accounts and proves them with one-time codes. Registering adds an unverified member and
 * opens a code; the request routes send it, and verifying it makes the member active and opens a
 * session. The `uid` and `hash` from registering tie these steps together and come back in the
 * addresses of the later calls.
 */
import { done, refuse } from '../answers';
import { openCode, sendCode, useCode } from '../codes';
import { members, openSession, withFormToken } from '../members';
import { addMember, checkContact, updateProfile } from '../records/profile';
import type { Call, Routes } from '../routes';
import { checkNewPassword } from './passwords';

const send = ({ world, params }: Call) => done(sendCode(world, params.uid, params.hash!));

/**
 * The checks come before `addMember`, so a refused registration leaves no half-made account
 * behind.
 */
const register = ({ world, body }: Call) => {
  if (!body.email || !body.phone) throw refuse(400, 'An email address and a mobile number are needed.');
  checkContact(world, body);
  checkNewPassword(body);
  // With this flag the call is a trial: the details are checked and the answer is positive, but no
  // account is made.
  if (String(body.check_account_exist) === 'true') return done();
  const member = addMember(world, { password: body.pass, state: 'unverified', social: {} });
  updateProfile(world, member, body);
  return done({ ...openCode(world, member), last_accessed_time: '0' });
};

/** New accounts and the one-time codes that prove them. */
export const registration: Routes = {
  'POST /identity/api/user/register': withFormToken(register),
  'POST /identity/api/referral/valid': ({ world, body }) => {
    // The status is 1 either way; only the message tells whether the code belongs to a member.
    const isKnown = members(world).some(({ profile }) => profile.field_ascentis_member_id === body.code);
    return { status: 1, message: isKnown ? 'Valid' : 'Invalid' };
  },
  'POST /identity/api/otp/mail/:uid/:hash/request': withFormToken(send),
  'POST /identity/api/otp/sms/:uid/:hash/request': withFormToken(send),
  'POST /identity/api/otp/:uid/:hash/resend': withFormToken(send),
  // The answer authorizes the next step, a new password for one.
  'POST /identity/api/otp/:uid/:hash/verify': withFormToken(({ world, params, body }) => {
    const member = useCode(world, params.uid, params.hash!, body.otp);
    // Any verified code activates the member, but only one of type "sms" also marks the phone
    // number as verified.
    member.state = 'active';
    if (body.type === 'sms') member.profile.field_is_verified_phone_number = 'True';
    return openSession(world, member);
  }),
};
