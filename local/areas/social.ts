import { done, refuse, signedIn } from '../answers';
import { type Member, members, openSession, withFormToken } from '../members';
import { addMember } from '../records/profile';
import type { Call, Routes } from '../routes';

/** Which field of the form holds the provider's token, and under which key the link is kept. */
const GRANTS: Record<string, [field: string, key: string]> = {
  facebook_login_grant: ['facebook_access_token', 'social_auth_facebook'],
  google_login_grant: ['google_access_token', 'social_auth_google'],
  tiktok_login_grant: ['access_token', 'social_auth_tiktok_decouple'],
  apple_login_grant: ['id_token', 'social_auth_apple'],
};

/** Whose social account this is: a member's, the new link of whoever is signed in, or a new person's. */
const whose = ({ world, member: self }: Call, key: string, token: string): Member => {
  const owner = members(world).find(({ social }) => social[key] === token);
  if (owner && self && owner !== self) throw refuse(400, 'This account is linked to another member already.');
  const member = owner ?? self ?? addMember(world, { password: '', state: 'active', social: {} });
  member.social[key] = token;
  return member;
};

const exchange = (call: Call) => {
  const [field, key] = GRANTS[call.body.grant_type] ?? [];
  const token = field && call.body[field];
  if (!key || !token) throw refuse(400, 'The grant type is not supported or its token is missing.');
  return openSession(call.world, whose(call, key, token));
};

/** Signing in with the accounts of others. A token stands for the account: this server asks no provider. */
export const social: Routes = {
  'POST /identity/oauth/token': withFormToken(exchange),
  'PATCH /identity/api/setting/unlink/:key': (call) => {
    const member = signedIn(call);
    if (call.body.pass_current !== member.password) throw refuse(400, 'The password is incorrect.');
    delete member.social[call.params.key!];
    return done();
  },
};
