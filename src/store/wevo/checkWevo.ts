import { wevoRequests } from '@/services/wevoRequests';

import { askForSession } from '../auth/session';
import { put, type Worker } from '../effects';
import { updateFeatureIsAvailable } from './actions';

/** Whether the ordering service is there can depend on who asks. */
export function* checkWevo(): Worker {
  const isAvailable = yield* askForSession(wevoRequests.checkWevoIsAvailable);
  if (isAvailable !== undefined) yield* put(updateFeatureIsAvailable(isAvailable));
}
