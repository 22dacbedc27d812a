/*
 * Starts the recovery of a forgotten password, changes a password and checks one for biometric
 * sign-in. Recovery only opens and sends a one-time code; the new password is set later by the
 * reset route. The rule for new passwords is exported because registration applies it too.
 */
import { done, refuse, signedIn } from '../answers';
import { openCode, sendCode } from '../codes';
import { endSessions, findMember, tokenOf, withFormToken } from '../members';
import type { Routes } from '../routes';

/**
 * The lookaheads ask for a lower-case letter, a capital, a digit and a symbol from the list; the
 * last part limits the length to 8 to 15 and excludes other characters, spaces among them.
 */
const RULE = /^(?=.*[a-z])(?=.*[A-Z])(?=.*\d)(?=.*[!@#$%^&*])[A-Za-z\d!@#$%^&*]{8,15}$/;

/**
 * A missing `pass` is tested as the text "undefined", which has no capital, and so is refused.
 */
export const checkNewPassword = ({ pass, pass_confirm }: any) => {
  if (!RULE.test(pass)) throw refuse(400, 'The password does not meet the requirements.');
  if (pass !== pass_confirm) throw refuse(400, 'The passwords do not match.');
};

/** Forgotten, changed and checked passwords. */
export const passwords: Routes = {
  'POST /identity/api/user/forgot-password': withFormToken(({ world, body }) => {
    const member = findMember(world, body);
    if (!member) throw refuse(400, 'There is no account with this email address or mobile number.');
    // The code has to be opened first: sending it needs the `uid` and `hash` that this returns.
    const account = openCode(world, member);
    return done({ ...account, ...sendCode(world, account.uid, account.hash) });
  }),
  // After a one-time code its answer comes along as `data`; without it the current password has to.
  'POST /identity/api/user/reset-password': withFormToken((call) => {
    const { world, body, headers } = call;
    const member = signedIn(call);
    const isProven = body.data?.access_token === tokenOf(headers.authorization);
    if (!isProven && body.pass_current !== member.password) throw refuse(401, 'The current password is incorrect.');
    checkNewPassword(body);
    // Stored only after the checks, so a refused request changes neither the password nor the
    // sessions.
    member.password = body.pass;
    endSessions(world, member);
    return done(null, 'The password has been changed.');
  }),
  'POST /identity/api/user/biometric': (call) => {
    if (signedIn(call).password !== call.body.password) throw refuse(401, 'The password is incorrect.');
    return done();
  },
};
