import { randomBytes } from 'node:crypto';

import { people } from './data/people';
import { kept, type World } from './world';

/** A person with an account. `profile` is the user record as the identity service sends it. */
export interface Member {
  id: number;
  mail: string;
  /** With its dial code. */
  phone: string;
  password: string;
  /** Why the service lets this person in or not. */
  state: 'active' | 'unverified' | 'blocked';
  profile: Record<string, any>;
}

export const members = kept((): Member[] => people.map((person) => structuredClone(person)));

/** Bearer token to member id. */
export const sessions = kept(() => new Map<string, number>());

export const newToken = () => randomBytes(24).toString('base64url');

export const openSession = (world: World, member: Member) => {
  const token = newToken();
  sessions(world).set(token, member.id);
  return { token_type: 'Bearer', expires_in: 2_592_000, access_token: token, refresh_token: newToken() };
};

export const memberOf = (world: World, authorization = ''): Member | undefined => {
  const id = sessions(world).get(authorization.replace(/^Bearer /, ''));
  return members(world).find((member) => member.id === id);
};
