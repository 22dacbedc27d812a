import type { Store } from '@reduxjs/toolkit';

import { authorizationOf } from '@/services/sessionRequests';
import { type Speaker, speakFor } from '@/services/clients';

import { call, select, type Worker } from '../effects';
import type { RootState } from '../rootReducer';

/** For whom requests speak, as the store has it. */
export const getSpeaker = ({ auth: { user, guest } }: RootState): Speaker =>
  user?.access_token ? { authorization: authorizationOf(user) } : { cartToken: guest?.cartToken };

const isSame = (one: Speaker, other: Speaker) =>
  one.authorization === other.authorization && one.cartToken === other.cartToken;

let ended: string | undefined;

/** The session that the store has just given up, once: the server still has to hear of its end. */
export const takeEndedSession = () => {
  const authorization = ended;
  ended = undefined;
  return authorization;
};

/** The store alone says who is signed in, and every request follows it at once, whichever action changed it. */
export const followSession = (store: Store<RootState>) => {
  let held: Speaker = {};
  store.subscribe(() => {
    const speaker = getSpeaker(store.getState());
    if (isSame(speaker, held)) return;
    if (!speaker.authorization) ended = held.authorization;
    held = speaker;
    speakFor(speaker);
  });
};

/** An answer about whoever is signed in; nothing when that has changed since it was asked for. */
export function* askForSession<Answer>(ask: () => Promise<Answer>): Worker<Answer | undefined> {
  const { authorization } = yield* select(getSpeaker);
  const answer = yield* call(ask);
  return authorization === (yield* select(getSpeaker)).authorization ? answer : undefined;
}
