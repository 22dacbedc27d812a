import { found } from '../answers';
import { staticPages } from '../data/staticPages';
import { faults } from '../faults';
import type { Routes } from '../routes';

/** What the app asks for when it starts, and the pages of its menu. */
export const start: Routes = {
  'GET /identity/api/info/app-version': ({ world }) => [faults(world).update].filter(Boolean),
  'GET /identity/api/heartbeat/check': () => ({ status: true }),
  'GET /content/api/static-page/:name': ({ params }) => found(staticPages[params.name!]),
};
