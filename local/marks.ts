import { refuse } from './answers';
import type { Member } from './members';
import type { Call } from './routes';
import { kept } from './world';

/**
 * What members have set on things: likes, saves, follows ... One mark is a flag id ("content_like"), the thing's id and
 * who set it.
 */
export const marks = kept(() => new Map<string, Set<number>>());

const whoSet = ({ world }: Pick<Call, 'world'>, flag: string, id: unknown) => {
  const key = `${flag} ${id}`;
  const all = marks(world);
  if (!all.has(key)) all.set(key, new Set());
  return all.get(key)!;
};

export const isMarked = (call: Call, flag: string, id: unknown) =>
  call.member !== undefined && whoSet(call, flag, id).has(call.member.id);

export const countMarks = (call: Pick<Call, 'world'>, flag: string, id: unknown) => whoSet(call, flag, id).size;

/** The ids that a member has marked, the latest first. */
export const markedBy = ({ world }: Pick<Call, 'world'>, flag: string, member: Member): string[] =>
  [...marks(world)]
    .filter(([key, people]) => key.startsWith(`${flag} `) && people.has(member.id))
    .map(([key]) => key.slice(flag.length + 1))
    .reverse();

export const setMark = (call: Call, flag: string, id: unknown, member: Member) => {
  const people = whoSet(call, flag, id);
  if (people.has(member.id)) throw refuse(400, 'The user has already flagged the entity with the flag.');
  people.add(member.id);
};

export const clearMark = (call: Call, flag: string, id: unknown, member: Member) => {
  if (!whoSet(call, flag, id).delete(member.id)) throw refuse(400, 'The entity is not flagged by the user.');
};
