import { getRefusalReason } from '@/foundation/helpers/errors';
import type { LoadingFlags } from '@/foundation/records/paging';

import { put, type Worker } from './effects';

export interface ListActions {
  stateChanged: (flags?: Partial<LoadingFlags>) => { type: string };
  hasProblem: (reason: string) => { type: string };
}

/** Works on a list of a slice between its loading flags. Gives true when all went well. */
export function* loadList(
  flag: keyof LoadingFlags,
  { stateChanged, hasProblem }: ListActions,
  work: () => Worker,
): Worker<boolean> {
  yield* put(stateChanged({ [flag]: true }));
  let problem: string | undefined;
  try {
    yield* work();
  } catch (error) {
    problem = getRefusalReason(error);
  }
  // The problem comes last: a change of the flags clears the one before.
  yield* put(stateChanged({}));
  if (problem) yield* put(hasProblem(problem));
  return !problem;
}
