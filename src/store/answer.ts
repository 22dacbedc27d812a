import { getErrorMessage } from '@/foundation/helpers/errors';

import { call, type Worker } from './effects';
import type { RequestCallback, SplitCallbacks } from './RequestCallback';

type Ask<Result> = () => Promise<Result> | Worker<Result>;

/** Runs what may fail without harm, and gives the reason when it does. */
export function* attempt(worker: () => Worker): Worker<string | undefined> {
  try {
    yield* worker();
    return undefined;
  } catch (error) {
    return getErrorMessage(error);
  }
}

/** Sends a screen's request: `callback(result)`, or `callback(null, reason)` when it fails. */
export function* answer<Result>(callback: RequestCallback<Result> | undefined, ask: Ask<Result>): Worker {
  let result: Result;
  try {
    result = yield* call(ask);
  } catch (error) {
    callback?.(null, getErrorMessage(error));
    return;
  }
  callback?.(result);
}

/** For callers who want to hear of success and failure apart: what they hear of success is always the same. */
export const split =
  <Result>({ onSuccess, onError }: SplitCallbacks<Result>, success: Result): RequestCallback<unknown> =>
  (result, reason) =>
    result === null ? onError?.(reason) : onSuccess?.(success);
