import { createServer, type IncomingHttpHeaders, type RequestListener } from 'node:http';
import type { AddressInfo } from 'node:net';
import { runInThisContext } from 'node:vm';

export interface Received {
  method: string;
  /** With the query, as it travelled. */
  path: string;
  headers: IncomingHttpHeaders;
  body: string;
}

/** A backend for tests: it notes what it receives and answers as the test says. */
export const startTestServer = async () => {
  // The preset puts the phone's `fetch` without its native half in the place of Node's.
  globalThis.fetch = runInThisContext('fetch');
  const received: Received[] = [];
  let listener: RequestListener;
  const server = createServer((request, response) => {
    const chunks: Buffer[] = [];
    request.on('data', (chunk: Buffer) => chunks.push(chunk));
    request.on('end', () => {
      const body = Buffer.concat(chunks).toString();
      received.push({ method: request.method!, path: request.url!, headers: request.headers, body });
      listener(request, response);
    });
  });
  await new Promise<void>((resolve) => server.listen(0, resolve));
  const testServer = {
    address: `http://localhost:${(server.address() as AddressInfo).port}/`,
    received,
    answerBy(given: RequestListener) {
      listener = given;
    },
    /** A record goes as JSON, a text as it is. */
    answer(status: number, body: unknown = '') {
      listener = (_request, response) => {
        response.writeHead(status);
        response.end(typeof body === 'string' ? body : JSON.stringify(body));
      };
    },
    stop: () =>
      new Promise((resolve) => {
        server.close(resolve);
        server.closeAllConnections();
      }),
  };
  testServer.answer(200, {});
  return testServer;
};
