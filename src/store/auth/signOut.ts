import { call, delay, race, spawn } from 'redux-saga/effects';

import { AppsflyerHelper } from '@/foundation/helpers/AppsflyerHelper';
import { readPushToken } from '@/foundation/helpers/readPushToken';
import { notifications } from '@/platform/notifications';
import { sessionRequests } from '@/services/sessionRequests';

import { resetAllCachingData } from '../app/actions';
import { put, type Worker } from '../effects';
import { getTokenCartGuestRequest } from '../shop/actions';
import { checkWevo } from '../wevo/checkWevo';
import { takeEndedSession } from './session';
import type { LogoutPayload } from './types';

/** Milliseconds that the person waits for a server that says nothing. */
const PATIENCE = 5000;

const endOnServer = async (authorization: string) => sessionRequests.logout(await readPushToken(), authorization);

/** Store and clients have forgotten the member before this begins; here goes the rest, whatever the server says. */
export function* signOut({ needKillThisSession = true, completedCallBack }: LogoutPayload = {}): Worker {
  const authorization = takeEndedSession();
  try {
    AppsflyerHelper.endUserSession();
    notifications.cancelAll().catch(() => undefined);
    yield* put(resetAllCachingData());
    yield* put(getTokenCartGuestRequest());
    yield spawn(checkWevo);
    if (needKillThisSession && authorization) yield race([call(endOnServer, authorization), delay(PATIENCE)]);
  } catch {
    // The session ends by itself some day.
  } finally {
    completedCallBack?.();
  }
}
