/*
 * Runs the persistor and the sealed record against an in-memory device storage, with a small store
 * in place of the real one. `run` stands for one start of the app: it builds a fresh store,
 * restores it from the shared map and returns the restored state with a way to change it. Calling
 * it again shows what a restart would find. The map outlives the runs, so it is emptied before
 * each test. The last test checks the restoring rules alone, without storage.
 */
import { createPersistor, restorable } from './persistor';
import { createSavedRecord } from './savedRecord';
import { restorePath } from './savedPaths';

/**
 * Jest lifts the mock factories above the imports and lets them refer to outer names that begin
 * with `mock`. The map is touched only when a storage method runs, and by then it exists.
 */
const mockKept = new Map<string, string>();

jest.mock('@/platform/cipher', () => jest.requireActual('@/platform/cipher/index.web'));
jest.mock('@/platform/storage', () => ({
  storage: {
    getItem: async (key: string) => mockKept.get(key) ?? null,
    setItem: async (key: string, value: string) => void mockKept.set(key, value),
    removeItem: async (key: string) => void mockKept.delete(key),
    getAllKeys: async () => [...mockKept.keys()],
    multiRemove: async (keys: string[]) => keys.forEach((key) => mockKept.delete(key)),
  },
}));

const KEY = 'sixteen-letters!';
const initial = { app: { isAppReady: false, popups: [] as string[] }, recipes: { recipesList: {}, isLoading: true } };

interface Change {
  [field: string]: unknown;
  type: string;
  app?: Partial<typeof initial.app>;
}

/** A run of the app: its store after the saved state has been read back. */
const run = async (key = KEY, startedAt?: number) => {
  const reducer = restorable((state: typeof initial = initial, { app }: Change) =>
    app ? { ...state, app: { ...state.app, ...app } } : state,
  );
  let state = reducer(undefined, { type: 'start' });
  const listeners: (() => void)[] = [];
  const store = {
    getState: () => state,
    dispatch: (action: Change) => {
      state = reducer(state, action);
      listeners.forEach((listener) => listener());
      return action;
    },
    subscribe: (listener: () => void) => listeners.push(listener),
  };
  await createPersistor(store as never, createSavedRecord(key, startedAt)).start(() => undefined);
  // `state` is what the store held right after restoring; later changes don't show in it.
  return {
    state,
    async change(app: Change['app']) {
      store.dispatch({ type: 'change', app });
      // Outlasts the 200 ms that the persistor waits before saving, with time left for sealing and
      // writing.
      await new Promise((resolve) => setTimeout(resolve, 300));
    },
  };
};

beforeEach(() => mockKept.clear());

test('a later run finds the saved state, which nobody else can read', async () => {
  const { change } = await run();
  await change({ isAppReady: true, popups: ['a secret word'] });

  expect([...mockKept.keys()]).toEqual(['root/app']);
  expect(mockKept.get('root/app')).not.toContain('secret');
  expect((await run()).state).toEqual({ ...initial, app: { isAppReady: true, popups: ['a secret word'] } });
});

test('the same state is sealed differently each time', async () => {
  const { change } = await run();
  await change({ popups: ['one'] });
  const first = mockKept.get('root/app');
  // The reducer builds a new `app` object, so the persistor sees a change and writes again
  // although the content is equal.
  await change({ popups: ['one'] });
  expect(mockKept.get('root/app')).not.toBe(first);
});

test('a state that cannot be read gives a fresh app, and its copy stays', async () => {
  mockKept.set('root/app', 'not ours').set('other/page', 'stays');
  const { state, change } = await run(KEY, 1);
  expect(state).toEqual(initial);
  expect(mockKept.get('root/app')).toBe('not ours');

  await change({ isAppReady: true });
  // The first write moves the unreadable entry aside under the start number of this run, here 1,
  // before the new state takes its place.
  expect(mockKept.get('root.unreadable/1/app')).toBe('not ours');
  expect((await run()).state.app.isAppReady).toBe(true);

  // Every change of the key leaves a copy; the oldest make room.
  for (const start of [2, 3, 4, 5]) await (await run(`another-key-${start}---`, start)).change({ isAppReady: true });
  const aside = [...mockKept.keys()].filter((name) => name.startsWith('root.unreadable/'));
  // Five starts each left a copy, and only the three with the highest numbers stay, so 1 and 2 are
  // gone.
  expect(aside.sort()).toEqual([3, 4, 5].map((start) => `root.unreadable/${start}/app`));
  expect(mockKept.get('other/page')).toBe('stays');
});

test('what an older version saved fits into the fields of today', () => {
  const today = { list: [] as number[], filter: { word: '', sort: 'new' }, total: 0 };
  expect(restorePath(today, [], { list: [1], gone: true })).toEqual({ ...today, list: [1], gone: true });
  expect(restorePath(today, ['filter'], { word: 'adobo' })).toEqual({
    ...today,
    filter: { word: 'adobo', sort: 'new' },
  });
  // A list is expected and an object was saved, so the kinds differ and today's empty list stays.
  expect(restorePath(today, ['list'], { 0: 'one' })).toEqual(today);
  expect(restorePath(today, ['filter', 'word'], 'sinigang').filter).toEqual({ word: 'sinigang', sort: 'new' });
});
