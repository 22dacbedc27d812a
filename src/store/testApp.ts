import { runInThisContext } from 'node:vm';

import type { Action } from '@reduxjs/toolkit';

import { settings } from '@/foundation/settings';
import { clearClients } from '@/services/clients';
import { defaultHeaders } from '@/services/http/defaultHeaders';

import { startServer } from '../../local/server';
import { startupRequest } from './app/actions';
import { createStore } from './createStore';

// The phone is the one that the browser plays.
jest.mock('@/platform/push', () => jest.requireActual('@/platform/push/index.web'));
jest.mock('@/platform/social', () => jest.requireActual('@/platform/social/index.web'));
jest.mock('@/platform/attribution', () => jest.requireActual('@/platform/attribution/index.web'));
jest.mock('@/platform/notifications', () => jest.requireActual('@/platform/notifications/index.web'));
jest.mock('@/platform/secureStorage', () => {
  const mockKept = new Map<string, string>();
  return {
    secureStorage: {
      availableSensor: async () => 'Touch ID',
      getItem: async (key: string) => mockKept.get(key) ?? null,
      setItem: async (key: string, value: string) => void mockKept.set(key, value),
      hasItem: async (key: string) => mockKept.has(key),
      removeItem: async (key: string) => void mockKept.delete(key),
    },
  };
});

/** Waits until it holds, or says what it waited for. */
export const until = async (condition: () => unknown) => {
  for (const started = Date.now(); !condition();) {
    if (Date.now() - started > 3000) throw new Error(`It never came to this: ${condition}`);
    await new Promise((resolve) => setTimeout(resolve, 5));
  }
};

/** A whole app without screens, for tests: a store with its workers against a local server of its own. */
export const startTestApp = async () => {
  // The preset puts the phone's `fetch` without its native half in the place of Node's.
  globalThis.fetch = runInThisContext('fetch');
  const local = await startServer('nowhere', 0);
  const at = (path: string) => `${local.address}/${path}/`;
  Object.assign(settings, {
    INDENTIFY_URL: at('identity'),
    CMS_URL: at('content'),
    ECOM_URL: at('commerce'),
    FORUM_URL: at('forum'),
    WEB_DOMAIN: at('site'),
  });
  // The clients live as long as the process.
  clearClients();
  const store = createStore();
  const isReady = () => store.getState().app.isAppReady;
  store.dispatch(startupRequest());
  await until(isReady);
  return {
    local,
    store,
    auth: () => store.getState().auth,
    /** Under which sessions the four clients ask. */
    authorizations: () => [...new Set(Object.values(defaultHeaders).map(({ Authorization }) => Authorization))],
    /** Sends a request that answers by callback, and gives what the callback gets. */
    ask: (creator: (payload: any) => Action, payload: object) =>
      new Promise<unknown[]>((resolve) => {
        store.dispatch(creator({ ...payload, callback: (...answer: unknown[]) => resolve(answer) }));
      }),
    stop() {
      local.server.closeAllConnections();
      local.server.close();
    },
  };
};
