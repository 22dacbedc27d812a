import { useState, useSyncExternalStore } from 'react';

import { getErrorMessage } from '../helpers/errors';

export interface Answer<Data> {
  /** The last that came; it stays while more is on the way. */
  data?: Data;
  isLoading: boolean;
  /** Why the last request failed, until the next one begins. */
  problem?: string;
}

/** What one question to a server has brought so far. Only the request that was sent last may answer it. */
const createAnswer = <Data>() => {
  let answer: Answer<Data> = { isLoading: false };
  let latest = 0;
  const readers = new Set<() => void>();
  const update = (changed: Partial<Answer<Data>>) => {
    answer = { ...answer, ...changed };
    readers.forEach((tell) => tell());
  };
  return {
    read: () => answer,
    subscribe(reader: () => void) {
      readers.add(reader);
      return () => void readers.delete(reader);
    },
    async load(ask: () => Promise<Data>) {
      const turn = ++latest;
      update({ isLoading: true, problem: undefined });
      const outcome = await ask().then(
        (data) => ({ data }),
        (error) => ({ problem: getErrorMessage(error) }),
      );
      if (turn === latest) update({ ...outcome, isLoading: false });
    },
    /** For what the member changes in it meanwhile. */
    change: (edit: (data: Data) => Data) => answer.data && update({ data: edit(answer.data) }),
  };
};

/** The answer to a question. Another question gets a new one: whatever still comes for the older is dropped. */
export const useAnswer = <Data>(question: unknown) => {
  const text = JSON.stringify(question);
  const [held, setHeld] = useState(() => ({ text, answer: createAnswer<Data>() }));
  // In a function, or the compiler would make the new answer once for all questions.
  if (held.text !== text) setHeld(() => ({ text, answer: createAnswer<Data>() }));
  const { answer } = held;
  return { answer, ...useSyncExternalStore(answer.subscribe, answer.read, answer.read) };
};
