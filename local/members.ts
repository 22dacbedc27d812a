import type { UserInfo } from '@/foundation/records/account';
import type { UserIdpData } from '@/foundation/records/people';

import { refuse } from './answers';
import { people } from './data/people';
import { newToken } from './newToken';
import type { Call, Handler } from './routes';
import { kept, type World } from './world';

/** A person with an account. */
export interface Member {
  id: number;
  mail: string;
  /** With its dial code. */
  phone: string;
  password: string;
  /** Why the service lets this person in or not. */
  state: 'active' | 'unverified' | 'blocked';
  /** The user record as the identity service sends it. */
  profile: UserInfo;
  /** Which social accounts are linked, by the identity service's keys. */
  social: Record<string, string>;
}

export const members = kept((): Member[] => people());

/** Bearer token to member id. */
export const sessions = kept(() => new Map<string, number>());

/** The tokens of `session/token`, which forms have to send along. */
export const formTokens = kept(() => new Set<string>());

export const openSession = (world: World, member: Member) => {
  const token = newToken();
  sessions(world).set(token, member.id);
  return { token_type: 'Bearer', expires_in: 2_592_000, access_token: token, refresh_token: newToken() };
};

export const endSessions = (world: World, { id }: Member) => {
  for (const [token, owner] of sessions(world)) if (owner === id) sessions(world).delete(token);
};

export const tokenOf = (authorization = '') => authorization.replace(/^Bearer /, '');

export const memberOf = (world: World, authorization?: string): Member | undefined => {
  const id = sessions(world).get(tokenOf(authorization));
  return members(world).find((member) => member.id === id);
};

export const findMember = (world: World, { email, phone }: { email?: string; phone?: string }) =>
  members(world).find((one) => (email ? one.mail === email.toLowerCase() : Boolean(phone) && one.phone === phone));

/** A person as recipes, comments and discussions name their author. */
export const asAuthor = (world: World, id: number): UserIdpData | undefined => {
  const profile = members(world).find((member) => member.id === id)?.profile;
  if (!profile) return undefined;
  const { entity_id, field_u_alias, field_first_name, field_last_name, user_picture, user_loyalty } = profile;
  return { entity_id, field_u_alias, field_first_name, field_last_name, user_picture, user_loyalty };
};

/** Wraps the handlers that the service guards with a form token. */
export const withFormToken =
  (handler: Handler): Handler =>
  (call: Call) => {
    const token = call.headers['x-csrf-token'];
    if (!token) throw refuse(403, 'X-CSRF-Token request header is missing');
    if (!formTokens(call.world).has(String(token))) throw refuse(403, 'X-CSRF-Token request header is invalid');
    return handler(call);
  };
