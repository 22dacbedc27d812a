import { getErrorMessage } from '@/foundation/helpers/errors';
import { AppDialog } from '@/navigation/AppDialog';

import { call, type Worker } from './effects';
import type { RequestCallback, SplitCallbacks } from './RequestCallback';

type Ask<Answer> = () => Worker<Answer> | Promise<Answer>;
type OnDone<Answer> = (answer: Answer) => void;
type OnFailed = (reason?: string, error?: unknown) => void;

/** Why it failed, for the member; nothing when the client has told the member itself. */
export const reasonOf = (error: unknown): string | undefined =>
  error instanceof Error || Object.keys(error ?? {}).length > 0 ? getErrorMessage(error) : undefined;

/** Shows the loading overlay while the work lasts, however it ends. */
export function* whileLoading<Result>(work: Ask<Result>): Worker<Result> {
  AppDialog.showLoading();
  try {
    return yield* call(work);
  } finally {
    AppDialog.hideLoading();
  }
}

/** Asks, and tells the screen how it ended. */
export function* ask<Answer>(request: Ask<Answer>, onDone: OnDone<Answer>, onFailed: OnFailed): Worker {
  let tell: () => void;
  try {
    const answer = yield* call(request);
    tell = () => onDone(answer);
  } catch (error) {
    tell = () => onFailed(reasonOf(error), error);
  }
  tell();
}

/** The same under the loading overlay, which is gone before the screen hears. */
export const askLoading = <Answer>(request: Ask<Answer>, onDone: OnDone<Answer>, onFailed: OnFailed): Worker =>
  ask(() => whileLoading(request), onDone, onFailed);

/** The same for a screen that waits for one callback. */
export const answer = <Answer>(callback: RequestCallback<Answer> | undefined, request: Ask<Answer>): Worker =>
  ask(
    request,
    (result) => callback?.(result),
    (reason) => callback?.(null, reason),
  );

/** One callback for a screen that hears of success and failure apart; what it hears of success is always the same. */
export const split =
  <Result>({ onSuccess, onError }: SplitCallbacks<Result>, success: Result): RequestCallback<unknown> =>
  (result, reason) =>
    result === null ? onError?.(reason) : onSuccess?.(success);

/** Runs what may fail without harm. Gives the reason when it does. */
export function* attempt(work: Ask<unknown>): Worker<string | undefined> {
  try {
    yield* call(work);
    return undefined;
  } catch (error) {
    return getErrorMessage(error);
  }
}
