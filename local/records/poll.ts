/*
 * Shows polls, takes votes and counts them. A member's vote is stored in the poll's map as the
 * index of the choice, while the app sees choice ids of the form poll id times ten plus index.
 * vote turns such an id back into an index, stores it and answers with the fresh result.
 */
import type { TopicPoll } from '@/foundation/records/polls';

import { found, refuse } from '../answers';
import { type Poll, polls as samples } from '../data/polls';
import type { Member } from '../members';
import type { Call } from '../routes';
import { kept, type World } from '../world';

export const polls = kept(samples);

const findPoll = (world: World, id: unknown) => found(polls(world).find((poll) => String(poll.id) === String(id)));

/**
 * The index can be 0, which is falsy, so callers have to compare with undefined to learn whether
 * the member has voted.
 */
const choiceOf = ({ member }: Call, poll: Poll) => (member ? poll.votes.get(member.id) : undefined);

/** As cards ask it. */
export const pollRecord = (call: Call, id: number): TopicPoll => {
  const poll = findPoll(call.world, id);
  return {
    id: String(poll.id),
    question: poll.question,
    choice: poll.choices.map(({ name }, index) => ({ id: String(poll.id * 10 + index), name })),
    voted: choiceOf(call, poll) === undefined ? 0 : 1,
    poll_background_color: poll.color,
    poll_text_color: '#ffffff',
  };
};

/** With everybody's votes. */
export const pollResult = (call: Call, id: unknown) => {
  const poll = findPoll(call.world, id);
  // Votes that the poll came with plus those of members for the same index.
  const counts = poll.choices.map(
    ({ votes }, index) => votes + [...poll.votes.values()].filter((one) => one === index).length,
  );
  const all = counts.reduce((sum, count) => sum + count, 0);
  return {
    ...pollRecord(call, poll.id),
    choice: poll.choices.map(({ name }, index) => ({
      id: String(poll.id * 10 + index),
      name,
      value: counts[index]!,
      count: counts[index]!,
      percentage: all ? Math.round((counts[index]! / all) * 100) : 0,
      is_voted: choiceOf(call, poll) === index,
    })),
  };
};

export const vote = (call: Call, member: Member, { id, child }: { id: unknown; child: unknown }, again = false) => {
  const poll = findPoll(call.world, id);
  // For poll 3 the child "32" gives index 2. An id of another poll or a text that is no number
  // finds no choice and is refused below.
  const choice = Number(child) - poll.id * 10;
  if (!poll.choices[choice])
    throw refuse(400, 'Unknown choice', { errors: [{ poll_choice: 'Please choose an answer' }] });
  if (poll.votes.has(member.id) && !again) {
    const text = 'You have already taken this poll';
    throw refuse(400, text, { errors: [{ poll: text }] });
  }
  // The map holds one vote for each member, so voting again replaces the earlier choice and is not
  // counted twice.
  poll.votes.set(member.id, choice);
  return pollResult(call, id);
};
