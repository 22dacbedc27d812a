import { file, html } from '../answers';
import { faults } from '../faults';
import { drawPicture } from '../pictures';
import type { Routes } from '../routes';

/** What stands in for the whole app while its services are down. */
const BACKUP_PAGE = `<!DOCTYPE html>
<title>Tav</title>
<style>body { margin: 0; height: 100vh; display: grid; place-content: center; text-align: center; font: 18px Jost-Regular, system-ui; color: #012cdb }</style>
<h1>We'll be right back</h1>
<p>Our kitchen is being tidied up. Please open the app again later.</p>`;

/** The web site: outage probe, backup page and pictures. */
export const site: Routes = {
  'GET /site/api/check-server': ({ world }) => ({ isDie: faults(world).outage }),
  'GET /site/register-event': () => html(BACKUP_PAGE),
  'GET /site/pictures/:name': ({ params, query }) => file(drawPicture(params.name!, query), 'image/png'),
};
