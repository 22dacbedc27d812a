import { getErrorMessage } from '@/foundation/helpers/errors';
import { AppDialog } from '@/navigation/AppDialog';

import { call, type Worker } from './effects';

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
