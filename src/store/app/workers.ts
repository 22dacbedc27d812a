import { put, type Worker } from '../effects';
import { latest } from '../latest';
import { startupRequest, startupSuccess } from './actions';

/** Every run ends ready, whatever failed on the way. */
function* startup(): Worker {
  yield* put(startupSuccess());
}

export const appWorkers = [latest(startupRequest, startup)];
