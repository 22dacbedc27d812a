import { all, fork } from 'redux-saga/effects';

import { appWorkers } from './app/workers';
import type { Worker } from './effects';

/** Starts every watcher of the app; they run side by side for the life of the process. */
export function* rootWorkers(): Worker {
  yield all([...appWorkers].map((watcher) => fork(watcher)));
}
