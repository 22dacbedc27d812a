/*
 * Checks that latest cancels only within one question and that a failing worker leaves the rest
 * running. The workers hang on promises that each test resolves by hand, so it decides when they
 * go on.
 */
import { createAction } from '@reduxjs/toolkit';
import { runSaga, stdChannel } from 'redux-saga';

import { call, type Worker } from './effects';
import { latest, watch } from './latest';

const like = createAction<{ id: number; round: number }>('LIKE');

/** Runs a watcher whose worker waits for an answer each time. */
const start = (question?: (payload: { id: number }) => unknown) => {
  // One resolver for each worker started, in the order of sending, cancelled workers included.
  const answers: (() => void)[] = [];
  const done: string[] = [];
  const channel = stdChannel();
  const watcher = latest(
    like,
    function* ({ id, round }): Worker {
      yield* call(() => new Promise<void>((resolve) => void answers.push(resolve)));
      if (id === 13) throw new Error('unlucky');
      done.push(`${id}/${round}`);
    },
    question,
  );
  runSaga({ channel, dispatch: () => undefined }, watch, [watcher]);
  return { send: (id: number, round = 1) => channel.put(like({ id, round })), answers, done };
};

/**
 * A timer fires after the pending promise callbacks, so the workers have finished by then.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 0));

test('a newer request cancels the older one of the same question only', async () => {
  const { send, answers, done } = start(({ id }) => id);
  send(1);
  send(2);
  send(1, 2);
  // The first answer belongs to the cancelled 1/1, so it adds nothing to done.
  answers.forEach((answer) => answer());
  await settle();
  expect(done).toEqual(['2/1', '1/2']);
});

test('an error that nobody caught ends neither its neighbours nor the watcher', async () => {
  const report = jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const { send, answers, done } = start(({ id }) => id);
  send(13);
  send(2);
  answers.forEach((answer) => answer());
  await settle();
  send(13, 2);
  send(3);
  // The first two were answered above; these belong to 13/2 and 3/1.
  answers.slice(2).forEach((answer) => answer());
  await settle();
  expect(done).toEqual(['2/1', '3/1']);
  expect(report).toHaveBeenCalledTimes(2);
});
