/*
 * Runs one HTTP server that plays the backends and also hands out the app. A request goes to the
 * command address, to the played routes or to the app's files, in that order. Played requests pass
 * through faults, routing, body reading and the token check before their handler runs, and results
 * and errors alike end as an Answer that is written out in one place. All state hangs on the world
 * made for each server.
 */
import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';

import { Answer, Refusal, refuse } from './answers';
import { areas } from './areas';
import { command, meetFaults } from './faults';
import { memberOf } from './members';
import { readBody } from './readBody';
import { createRouter } from './routes';
import { serveApp } from './serveApp';
import type { Start, World } from './world';

export interface LocalServer {
  address: string;
  server: Server;
  /** What it remembers, to look at or to prepare. */
  world: World;
  /** What it has told members by "mail" and "SMS", one-time codes among them. */
  said: string[];
  /** Makes it fail on purpose; see `faults.ts`. */
  command: (line: string) => string;
}

/**
 * The slash after the name is required: "/content/x" is played, while a bare "/content" goes to
 * the app.
 */
const PLAYED = /^\/(identity|content|commerce|forum|site)\//;

/**
 * Built once on import and shared by all servers, so two areas with the same route fail before any
 * server starts.
 */
const route = createRouter(areas);

const answer = async (world: World, request: IncomingMessage, url: URL): Promise<Answer> => {
  try {
    // Comes before routing, so a fault can also hit an address that has no handler.
    await meetFaults(world, url.pathname);
    const match = route(request.method ?? 'GET', url.pathname);
    if (!match) throw refuse(404, `Nothing answers ${request.method} ${url.pathname} here.`);
    const { body, bytes } = await readBody(request);
    const { authorization } = request.headers;
    const member = memberOf(world, authorization);
    // A bad token is refused even where no sign-in is needed. With no token at all the call goes
    // on without a member.
    if (authorization && !member) throw refuse(401, 'The access token is invalid or has expired.');
    const result = await match.handler({
      method: request.method ?? 'GET',
      path: url.pathname,
      params: match.params,
      query: url.searchParams,
      body,
      bytes,
      headers: request.headers,
      world,
      member,
    });
    return result instanceof Answer ? result : new Answer(200, result);
  } catch (error) {
    // Handlers may throw an Answer as well as return one.
    if (error instanceof Answer) return error;
    if (error instanceof Refusal) return error.inWordsOf(url.pathname);
    console.error(error);
    return refuse(500, 'The local server failed; its console says why.').inWordsOf(url.pathname);
  }
};

/** Sample records hold addresses such as "/site/pictures/x.png"; services send them whole. */
const wholeAddresses = (json: string, origin: string) => json.replace(/"\/site\//g, `"${origin}/site/`);

const send = (response: ServerResponse, origin: string, { status, body, headers }: Answer) => {
  // Status 0 stands for a broken connection: the caller gets no response at all.
  if (status === 0) {
    response.destroy();
    return;
  }
  // Only this exact type is serialized; other bodies go out as they are. An undefined body becomes
  // null, since JSON.stringify would otherwise give no text.
  const isJson = headers['Content-Type'] === 'application/json';
  response.writeHead(status, headers);
  response.end(isJson ? wholeAddresses(JSON.stringify(body ?? null), origin) : body);
};

/**
 * Plays the backends and hands out the app, all on one origin. Port 0 takes any free one. Every server starts afresh from
 * the named state.
 */
export const startServer = (
  folder: string,
  port: number,
  start: Start = 'everyday',
  show: (line: string) => void = () => undefined,
): Promise<LocalServer> => {
  const said: string[] = [];
  const say = (line: string) => {
    said.push(line);
    show(line);
  };
  // A new object for each server, as everything remembered is looked up by it.
  const world: World = { start, say };
  const run = (line: string) => command(world, line);

  const serve = async (request: IncomingMessage, response: ServerResponse) => {
    // Taken from the request, so addresses in answers use the host by which the caller reached
    // this server.
    const origin = `http://${request.headers.host ?? 'localhost'}`;
    // Several leading slashes become one; otherwise "//a/b" would be read as host "a" with path
    // "/b".
    const url = new URL(request.url?.replace(/^\/+/, '/') ?? '/', origin);
    if (url.pathname === '/local') {
      const line = request.method === 'POST' ? (await readBody(request)).bytes.toString() : '';
      send(response, origin, new Answer(200, `${run(line)}\n`, { 'Content-Type': 'text/plain; charset=utf-8' }));
    } else if (PLAYED.test(url.pathname)) send(response, origin, await answer(world, request, url));
    else serveApp(folder, url, response);
  };

  return new Promise((resolve, reject) => {
    const server = createServer((request, response) => {
      // Catches what fails outside the played routes, which turn their own errors into answers.
      serve(request, response).catch((error) => {
        console.error(error);
        response.destroy();
      });
    });
    server.on('error', reject);
    server.listen(port, () => {
      // Read only once listening, because port 0 gets its real number then.
      const address = `http://localhost:${(server.address() as AddressInfo).port}`;
      resolve({ address, server, world, said, command: run });
    });
  });
};
