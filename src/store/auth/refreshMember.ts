import { sessionRequests } from '@/services/sessionRequests';

import { put, select, type Worker } from '../effects';
import { getUserInfoSuccess } from './actions';
import { askForSession, getSpeaker } from './session';

/** Brings the member's own record up to date. What is held stays when the service doesn't answer. */
export function* refreshMember(): Worker {
  if (!(yield* select(getSpeaker)).authorization) return;
  try {
    const record = yield* askForSession(() => sessionRequests.getCurrentUser());
    if (record) yield* put(getUserInfoSuccess(record));
  } catch {
    // The next screen asks again.
  }
}
