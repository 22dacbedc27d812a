/*
 * Keeps chosen parts of the store in device storage across restarts. `start` reads the saved
 * paths, puts them back with one action and only then watches for changes. The store's reducer has
 * to be wrapped in `restorable`, which catches that action before the inner reducer sees it. Later
 * changes are gathered by a timer and written path by path.
 */
import { createAction, type Reducer, type Store } from '@reduxjs/toolkit';
import { AppState } from 'react-native';

import { readPath, restorePath, SAVED_PATHS, type Path } from './savedPaths';
import type { SavedRecord } from './savedRecord';

const SAVE_AFTER = 200;

const restore = createAction<{ path: Path; saved: unknown }[]>('RESTORE_SAVED_STATE');

/** Lets the saved state be put back into what the reducer holds. */
export const restorable =
  <State>(reducer: Reducer<State>): Reducer<State> =>
  (state, action) =>
    restore.match(action)
      ? action.payload.reduce((next, { path, saved }) => restorePath(next, path, saved), state as State)
      : reducer(state, action);

/** Reads the saved state back once, then saves each path after it has changed. */
export const createPersistor = (store: Store, record: SavedRecord) => {
  const listeners = new Set<() => void>();
  const written = new Map<Path, unknown>();
  let isRestored = false;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let saving: Promise<void> | undefined;

  const saveChanges = async () => {
    for (const path of SAVED_PATHS) {
      const value = readPath(store.getState(), path);
      // Compared by identity: reducers replace what they change, so an untouched path costs no
      // write.
      if (value === written.get(path)) continue;
      written.set(path, value);
      // What can't be written now is written with the next change.
      await record.write(path, value).catch(() => written.delete(path));
    }
  };

  const save = () => {
    clearTimeout(timer);
    timer = undefined;
    // Each round waits for the one before, so an older value can't land on top of a newer one.
    saving = (saving ?? Promise.resolve()).then(saveChanges);
  };

  return {
    async start(onRestored: () => void) {
      const saved = await Promise.all(SAVED_PATHS.map(async (path) => ({ path, saved: await record.read(path) })));
      store.dispatch(restore(saved.filter((entry) => entry.saved !== undefined)));
      // Counts the restored state as written, so that starting the app doesn't save it all again.
      for (const path of SAVED_PATHS) written.set(path, readPath(store.getState(), path));
      store.subscribe(() => {
        // Counted from the first change: changes at 0, 50 and 150 ms give one save at about 200
        // ms.
        timer ??= setTimeout(save, SAVE_AFTER);
      });
      AppState.addEventListener('change', (state) => {
        if (state !== 'active' && timer) save();
      });
      onRestored();
      isRestored = true;
      listeners.forEach((listener) => listener());
    },

    isRestored: () => isRestored,

    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
};
