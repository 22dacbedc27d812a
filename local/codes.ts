import { randomInt } from 'node:crypto';

import { refuse } from './answers';
import { inSeconds } from './dates';
import { type Member, members } from './members';
import { newToken } from './newToken';
import { kept, type World } from './world';

const VALID_SECONDS = 120;

interface Code {
  member: number;
  code: string;
  expired: number;
}

/** Open one-time codes by the hash that names them in addresses. */
const codes = kept(() => new Map<string, Code>());

/** What the member is told to name the code with. It holds no code yet: `sendCode` makes one. */
export const openCode = (world: World, member: Member) => {
  const hash = newToken();
  codes(world).set(hash, { member: member.id, code: '', expired: 0 });
  return { uid: member.id, hash, mail: member.mail, phone: member.phone };
};

const find = (world: World, uid: unknown, hash: string) => {
  const open = codes(world).get(hash);
  if (!open || String(open.member) !== String(uid))
    throw refuse(404, 'This verification has ended. Please start again.');
  return open;
};

/** Makes a new code and "sends" it. */
export const sendCode = (world: World, uid: unknown, hash: string) => {
  const open = find(world, uid, hash);
  open.code = String(randomInt(1_000_000)).padStart(6, '0');
  open.expired = inSeconds(VALID_SECONDS);
  const member = members(world).find(({ id }) => id === open.member)!;
  world.say(`Code for ${member.mail}: ${open.code}`);
  return { expired: open.expired };
};

/** The member whose code this is. A code works once. */
export const useCode = (world: World, uid: unknown, hash: string, code: unknown): Member => {
  const open = find(world, uid, hash);
  if (!open.code || open.code !== String(code)) throw refuse(400, 'Invalid OTP code');
  if (open.expired < inSeconds(0)) throw refuse(400, 'The OTP entered is incorrect or has expired');
  codes(world).delete(hash);
  return members(world).find(({ id }) => id === open.member)!;
};
