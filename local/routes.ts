import type { IncomingHttpHeaders } from 'node:http';

import type { Member } from './members';
import type { World } from './world';

/** One request, taken apart. */
export interface Call {
  method: string;
  path: string;
  /** What stands at the `:name` places of the route. */
  params: Record<string, string>;
  query: URLSearchParams;
  /** The JSON or form body as a record; an empty record when there is none. */
  body: any;
  /** The body as it came; for uploads. */
  bytes: Buffer;
  headers: IncomingHttpHeaders;
  world: World;
  /** Who is signed in, by the bearer token. */
  member?: Member;
}

/** What a handler returns is sent as JSON with status 200; see `answers.ts` for everything else. */
export type Handler = (call: Call) => unknown;

/** `{ 'GET /content/api/:lang/recipe/:id': (call) => ... }`. A literal segment wins over a `:name`. */
export type Routes = Record<string, Handler>;

interface Route {
  segments: string[];
  handler: Handler;
}

const split = (path: string) => path.split('/').filter(Boolean);
const isName = (segment: string) => segment.startsWith(':');

const decode = (segment: string) => {
  try {
    return decodeURIComponent(segment);
  } catch {
    return segment;
  }
};

/** Finds the handler of a request among the routes of all areas. */
export const createRouter = (areas: Routes[]) => {
  const table = new Map<string, Route[]>();
  const known = new Set<string>();
  for (const [name, handler] of areas.flatMap((area) => Object.entries(area))) {
    const [method, path] = name.split(' ') as [string, string];
    const segments = split(path);
    const shape = `${method} ${segments.map((segment) => (isName(segment) ? ':' : segment)).join('/')}`;
    if (known.has(shape)) throw new Error(`Two areas answer ${name}`);
    known.add(shape);
    const key = `${method} ${segments.length}`;
    table.set(key, [...(table.get(key) ?? []), { segments, handler }]);
  }
  const order = ({ segments }: Route) => segments.map((segment) => (isName(segment) ? '1' : '0')).join('');
  for (const routes of table.values()) routes.sort((one, other) => order(one).localeCompare(order(other)));

  return (method: string, path: string) => {
    const asked = split(path).map(decode);
    const route = table
      .get(`${method} ${asked.length}`)
      ?.find(({ segments }) => segments.every((segment, index) => isName(segment) || segment === asked[index]));
    if (!route) return undefined;
    const names = route.segments.flatMap((segment, index) =>
      isName(segment) ? [[segment.slice(1), asked[index]]] : [],
    );
    return { handler: route.handler, params: Object.fromEntries(names) as Record<string, string> };
  };
};
