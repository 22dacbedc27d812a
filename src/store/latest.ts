import type { Task } from 'redux-saga';
import { cancel, fork, take } from 'redux-saga/effects';

import type { Worker } from './effects';

type Handler<Payload> = (payload: Payload) => Worker<unknown>;
export type Creator<Payload> = { type: string } & ((...args: any[]) => { type: string; payload: Payload });

/**
 * Watches one request action. A newer action cancels the worker of the older one when both ask the same question:
 * `question` tells them apart, so that liking one item never cancels liking another.
 */
export const latest = <Payload>(
  creator: Creator<Payload>,
  worker: Handler<Payload>,
  question: (payload: Payload) => unknown = () => undefined,
) =>
  function* watch(): Worker {
    const running = new Map<unknown, Task>();
    while (true) {
      const { payload }: { payload: Payload } = yield take(creator.type);
      const key = question(payload);
      const older = running.get(key);
      if (older) yield cancel(older);
      const task: Task = yield fork(guarded, worker as Handler<unknown>, payload);
      if (task.isRunning()) running.set(key, task);
      else running.delete(key);
      for (const [other, { isRunning }] of running) if (!isRunning()) running.delete(other);
    }
  };

/** An error that a worker didn't catch ends that worker alone, not its neighbours. */
function* guarded(worker: Handler<unknown>, payload: unknown): Worker {
  try {
    yield* worker(payload);
  } catch (error) {
    console.error(error);
  }
}
