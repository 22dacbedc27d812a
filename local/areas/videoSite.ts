/*
 * Serves the sample videos from disk, an embed page for a player, and one drawn thumbnail that is
 * the same for every video id.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { file, found, html } from '../answers';
import { drawPicture } from '../pictures';
import { playerPage } from '../pages/playerPage';
import type { Routes } from '../routes';

const VIDEOS = ['pancake.webm'];

/** Videos: those that lie on the web site, and the site that others come from. */
export const videoSite: Routes = {
  'GET /site/videos/:name': ({ params }) => {
    // The file name is taken from `VIDEOS`, not from the request, so a path can only lead to a
    // listed file.
    const name = found(VIDEOS.find((video) => video === params.name));
    return file(readFileSync(join(__dirname, '../data/videos', name)), 'video/webm');
  },
  'GET /site/video-site/embed/:id': ({ params }) => html(playerPage(encodeURIComponent(params.id!))),
  'GET /site/video-site/vi/:id/maxresdefault.jpg': () =>
    file(drawPicture('cook+cooking+fire.png', new URLSearchParams('w=1280&h=720')), 'image/png'),
};
