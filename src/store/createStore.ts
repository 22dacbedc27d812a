import { configureStore, Tuple } from '@reduxjs/toolkit';
import createWorkerRunner from 'redux-saga';

import { followSession } from './auth/session';
import { restorable } from './persistence/persistor';
import { rootReducer } from './rootReducer';
import { rootWorkers } from './rootWorkers';

/** A store with everything that follows its actions: workers, and the clients' headers. */
export const createStore = () => {
  const runner = createWorkerRunner();
  const store = configureStore({
    reducer: restorable(rootReducer),
    middleware: () => new Tuple(runner),
    devTools: false,
  });
  followSession(store);
  runner.run(rootWorkers);
  return store;
};
