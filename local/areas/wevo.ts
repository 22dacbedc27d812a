/*
 * Handles the contact check of a partner store and hands out the address and token that open it. A
 * member must first request a code through `send`, which remembers the hash by member id;
 * `validate` then looks up that hash, so the client sends back just the passcode and contact data.
 * Email and SMS routes share the same two functions.
 */
import { done, html, refuse, signedIn } from '../answers';
import { openCode, sendCode, useCode } from '../codes';
import { inSeconds } from '../dates';
import type { Member } from '../members';
import { newToken } from '../newToken';
import { checkContact, updateProfile } from '../records/profile';
import type { Call, Routes } from '../routes';
import { kept } from '../world';

/** The open code of each member: its hash. */
const openCodes = kept(() => new Map<number, string>());

/**
 * The contact is checked before a code is opened, so refused data leaves the earlier code in
 * force. A repeated request overwrites the remembered hash, and from then on only the newest code
 * can be validated.
 */
const send = (call: Call) => {
  const member = signedIn(call);
  checkContact(call.world, { email: call.body.email, phone: call.body.mobile_number }, member);
  const { uid, hash } = openCode(call.world, member);
  openCodes(call.world).set(member.id, hash);
  return sendCode(call.world, uid, hash);
};

/** Proves the new contact data and writes them into the member's record. */
const validate = (call: Call) => {
  const member: Member = signedIn(call);
  const { passcode, email, mobile_number, user_data = {} } = call.body;
  // A correct passcode is used up here, before the contact check below; if that check refuses, the
  // member has to request a new code.
  useCode(call.world, member.id, openCodes(call.world).get(member.id) ?? '', passcode);
  // Contact data may come at the top level or inside `user_data`; the top level wins.
  const contact = { email: email ?? user_data.email, phone: mobile_number ?? user_data.mobile_number };
  checkContact(call.world, contact, member);
  updateProfile(call.world, member, contact);
  if (mobile_number) member.profile.field_is_verified_phone_number = 'True';
  return { status: 1 };
};

/** The partner store "Deliver": whether it is there, its contact check, the way in, and its event log. */
export const wevo: Routes = {
  'GET /identity/api/v1/dine/preview-toggle': () => ({ status: 1 }),
  'POST /identity/api/v1/dine/event-tracking': () => done(),
  'POST /identity/api/verification/otp/email/send': send,
  'POST /identity/api/verification/otp/sms/send': send,
  'POST /identity/api/verification/otp/email/validate': validate,
  'POST /identity/api/verification/otp/sms/validate': validate,
  'POST /identity/api/wevo/estore/iframe': (call) => {
    const { id } = signedIn(call);
    // Both sides are turned into strings, so the uid may arrive as a number or as text.
    if (String(call.body.uid) !== String(id)) throw refuse(403, 'This store belongs to another member.');
    const token = newToken();
    return { wevo_estore_url: `/site/estore?sso=${token}`, sso_token: token, sso_expiry: inSeconds(1800) };
  },
  'GET /site/estore': () =>
    html('<title>Deliver</title><h1>Deliver</h1><p>Warm meals from kitchens near you.</p><button>Order adobo</button>'),
};
