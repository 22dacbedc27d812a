import type { Routes } from '../routes';

/** What the app asks for when it starts. */
export const start: Routes = {
  'GET /identity/api/info/app-version': () => [],
  'GET /identity/api/heartbeat/check': () => ({ status: true }),
};
