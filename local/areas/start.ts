import { found } from '../answers';
import { staticPages } from '../data/staticPages';
import type { Routes } from '../routes';

/** What the app asks for when it starts, and the pages of its menu. */
export const start: Routes = {
  'GET /identity/api/info/app-version': () => [],
  'GET /identity/api/heartbeat/check': () => ({ status: true }),
  'GET /identity/api/v1/dine/preview-toggle': () => ({ status: 1 }),
  'GET /content/api/static-page/:name': ({ params }) => found(staticPages[params.name!]),
};
