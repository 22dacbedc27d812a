import { createReadStream, existsSync, statSync } from 'node:fs';
import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname, join, normalize } from 'node:path';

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
};

const sendFile = (response: ServerResponse, file: string) => {
  response.writeHead(200, { 'Content-Type': TYPES[extname(file)] ?? 'application/octet-stream' });
  createReadStream(file).pipe(response);
};

/** The browser build. Every address that names no file is the app's own page. */
const serveApp = (folder: string, request: IncomingMessage, response: ServerResponse) => {
  const path = normalize(decodeURIComponent(new URL(request.url ?? '/', 'http://local').pathname));
  const file = join(folder, path);
  const isFile = file.startsWith(folder) && existsSync(file) && statSync(file).isFile();
  sendFile(response, isFile ? file : join(folder, 'index.html'));
};

/** Plays the backends and hands out the app, all on one origin. Port 0 takes any free one. */
export const startServer = (folder: string, port: number): Promise<{ address: string; server: Server }> =>
  new Promise((resolve, reject) => {
    const server = createServer((request, response) => serveApp(folder, request, response));
    server.on('error', reject);
    server.listen(port, () =>
      resolve({ address: `http://localhost:${(server.address() as AddressInfo).port}`, server }),
    );
  });
