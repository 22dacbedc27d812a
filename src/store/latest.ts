import type { Action } from '@reduxjs/toolkit';
import type { Task } from 'redux-saga';
import { cancel, fork, take } from 'redux-saga/effects';

import type { Worker } from './effects';

type Handler<Payload> = (payload: Payload) => Worker<unknown>;
export type Creator<Payload> = { type: string } & ((...args: any[]) => { type: string; payload: Payload });

/** Which worker answers an action of a type. */
export interface Watcher {
  type: string;
  start: () => (payload: any) => Worker;
}

/**
 * Answers one request action. A newer action cancels the worker of the older one when both ask the same question:
 * `question` tells them apart, so that liking one item never cancels liking another.
 */
export const latest = <Payload>(
  creator: Creator<Payload>,
  worker: Handler<Payload>,
  question: (payload: Payload) => unknown = () => undefined,
): Watcher => ({
  type: creator.type,
  start() {
    const running = new Map<unknown, Task>();
    return function* answer(payload: Payload): Worker {
      const key = question(payload);
      const older = running.get(key);
      if (older) yield cancel(older);
      const task: Task = yield fork(guarded, worker as Handler<unknown>, payload);
      if (task.isRunning()) running.set(key, task);
      else running.delete(key);
      for (const [other, { isRunning }] of running) if (!isRunning()) running.delete(other);
    };
  },
});

/** Hears every action once and hands it to its watcher: a dispatch costs the same however many watchers there are. */
export function* watch(watchers: readonly Watcher[]): Worker {
  const answers = new Map(watchers.map(({ type, start }) => [type, start()]));
  while (true) {
    const { type, payload }: Action<string> & { payload?: unknown } = yield take('*');
    const answer = answers.get(type);
    if (answer) yield* answer(payload);
  }
}

/** An error that a worker didn't catch ends that worker alone, not its neighbours. */
function* guarded(worker: Handler<unknown>, payload: unknown): Worker {
  try {
    yield* worker(payload);
  } catch (error) {
    console.error(error);
  }
}
