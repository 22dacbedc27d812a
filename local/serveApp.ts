/*
 * Serves the built app from a folder, falling back to its index.html so that the app can route
 * addresses itself.
 */
import { createReadStream, existsSync, statSync } from 'node:fs';
import type { ServerResponse } from 'node:http';
import { extname, join, normalize, sep } from 'node:path';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.gif': 'image/gif',
  '.svg': 'image/svg+xml',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.mp3': 'audio/mpeg',
};

const findFile = (folder: string, path: string) => {
  // The folder must already be in normalized form without a trailing slash, or the prefix test
  // below matches nothing.
  const file = join(folder, normalize(decodeURIComponent(path)));
  // With the separator, a neighbour such as "dist-old" does not pass for "dist".
  return file.startsWith(folder + sep) && existsSync(file) && statSync(file).isFile() ? file : undefined;
};

/** The browser build. Every address that names no file is the app's own page. */
export const serveApp = (folder: string, { pathname }: URL, response: ServerResponse) => {
  // "/" names a folder, not a file, so it also ends here.
  const file = findFile(folder, pathname) ?? join(folder, 'index.html');
  if (!existsSync(file)) {
    response.writeHead(404).end('The app is not built.');
    return;
  }
  response.writeHead(200, { 'Content-Type': TYPES[extname(file)] ?? 'application/octet-stream' });
  createReadStream(file).pipe(response);
};
