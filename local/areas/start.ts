import type { Routes } from '../routes';

/** What the app asks for when it starts. */
export const start: Routes = {
  'GET /identity/api/info/app-version': () => [],
  'GET /identity/api/heartbeat/check': () => ({ status: true }),
  'GET /identity/api/v1/dine/preview-toggle': () => ({ status: 1 }),
};
