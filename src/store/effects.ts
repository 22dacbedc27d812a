import type { Action } from '@reduxjs/toolkit';
import { all, type Effect, call as sagaCall, put as sagaPut, select as sagaSelect } from 'redux-saga/effects';

import type { RootState } from './rootReducer';

/** What a worker is: it is driven by the runner and gives back a value. */
export type Worker<Result = void> = Generator<Effect, Result, any>;

// The runner's own effects lose the type of their answer at each `yield`; with `yield*` these keep it.

export function* call<Arguments extends unknown[], Result>(
  run: (...args: Arguments) => Worker<Result> | Promise<Result> | Result,
  ...args: Arguments
): Worker<Result> {
  return yield sagaCall(run as (...args: unknown[]) => unknown, ...args);
}

export function* select<Result>(selector: (state: RootState) => Result): Worker<Result> {
  return yield sagaSelect(selector);
}

export function* put(action: Action): Worker {
  yield sagaPut(action);
}

/** Runs them side by side and waits for all. */
export function* together<Result>(workers: Worker<Result>[]): Worker<Result[]> {
  return yield all(workers);
}
