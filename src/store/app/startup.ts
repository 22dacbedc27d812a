import { delay, fork, join, race } from 'redux-saga/effects';

import { OPEN_APP_SECTION_POPUP_LOCATIONS } from '@/foundation/constants/POPUP_LOCATION_TYPE';
import { initClients } from '@/services/clients';
import { contentRequests } from '@/services/contentRequests';
import { notificationRequests } from '@/services/notificationRequests';

import { getUserInfoRequest } from '../auth/actions';
import { askForSession, getSpeaker } from '../auth/session';
import { call, put, select, type Worker } from '../effects';
import { getNotificationSuccess } from '../notification/actions';
import { clearStoreData, getCartInfoRequest } from '../shop/actions';
import { checkWevo } from '../wevo/checkWevo';
import { clearDisplayedPopupTutorial, getAppVersionSuccess, startupSuccess } from './actions';

/** Milliseconds that the start waits for the newest version of the app. A late answer is taken too. */
const PATIENCE = 8000;

function* loadVersions(): Worker {
  try {
    yield* put(getAppVersionSuccess(yield* call(contentRequests.getAppVersions)));
  } catch {
    // The list of the last run stays.
  }
}

function* loadInbox(): Worker {
  try {
    const inbox = yield* askForSession(() => notificationRequests.getListNotificationRequest());
    if (inbox) yield* put(getNotificationSuccess(inbox));
  } catch {
    // That of the last run stays.
  }
}

/** Makes the clients ready, brings back what belongs to the session, and ends ready whatever failed on the way. */
export function* startup(): Worker {
  const speaker = yield* select(getSpeaker);
  yield* call(initClients, speaker);
  const versions = yield fork(loadVersions);
  yield fork(checkWevo);
  if (speaker.authorization) {
    yield* put(getCartInfoRequest());
    yield* put(getUserInfoRequest());
    yield fork(loadInbox);
  }
  // What every run shows and asks for afresh.
  yield* put(clearDisplayedPopupTutorial({ isCLearAll: false, itemsToClear: [...OPEN_APP_SECTION_POPUP_LOCATIONS] }));
  yield* put(clearStoreData());
  yield race([join(versions), delay(PATIENCE)]);
  yield* put(startupSuccess());
}
