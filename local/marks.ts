import { refuse } from './answers';
import type { Member } from './members';
import type { Call } from './routes';
import { kept } from './world';

/**
 * What members have set on things: likes, saves, follows ... One mark is a flag id ("content_like"), the thing's id and
 * who set it.
 */
export const marks = kept(
  ({ start }) => new Map(start === 'empty' ? [] : SAMPLES.map(([key, people]) => [key, new Set(people)])),
);

/** Who knows whom, and which groups people are in. */
const SAMPLES: [key: string, people: number[]][] = [
  ['follow_user 4', [1, 6, 8, 11, 13]],
  ['follow_user 5', [1, 7, 9]],
  ['follow_user 1', [6, 9, 14]],
  ['block_user 12', [1]],
  ['join_group 3501', [1, 4, 6, 14]],
  ['join_group 3503', [1, 8, 11]],
  ['join_group 3502', [7, 13]],
  ['join_group 3506', [8, 11]],
  ['save_topic 4003', [1]],
  ['like_topic 4004', [1]],
  ['favorite_product 1001', [1]],
  ['favorite_product 1010', [1]],
  ['content_like 2001', [1]],
  ['recipe_cooked 2001', [1]],
];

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
