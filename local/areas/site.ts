import { file } from '../answers';
import { faults } from '../faults';
import { drawPicture } from '../pictures';
import type { Routes } from '../routes';

/** The web site: outage probe and pictures. */
export const site: Routes = {
  'GET /site/api/check-server': ({ world }) => ({ isDie: faults(world).outage }),
  'GET /site/pictures/:name': ({ params, query }) => file(drawPicture(params.name!, query), 'image/png'),
};
