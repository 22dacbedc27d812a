import { Validations } from '@/foundation/helpers/Validations';
import type { ApiError, ApiResponse } from '@/foundation/records/api';
import type { PagedResponse } from '@/foundation/records/paging';

import { serverProblem } from './http/failures';

// Readers of answers: `client.get(path).then(toRecord<Recipe>)`. An answer of another shape is a failed request.

const isRecord = (body: unknown): body is object => typeof body === 'object' && body !== null;
const isList = (body: unknown): body is unknown[] => Array.isArray(body) && body.every((item) => item != null);

/** The client has already shown a page that came in place of data. */
const unreadable = (body: unknown): ApiError => (Validations.isHtmlPage(body) ? {} : serverProblem());

export const toRecord = <Shape extends object>(body: unknown): Shape => {
  if (!isRecord(body)) throw unreadable(body);
  return body as Shape;
};

export const toList = <Item>(body: unknown): Item[] => {
  if (!isList(body)) throw unreadable(body);
  return body as Item[];
};

/** Detail requests answer with a list of one. */
export const toFirst = <Item extends object>(body: unknown): Item => {
  const [item] = toList<Item>(body);
  return toRecord<Item>(item);
};

/** A page without results is an empty one. */
export const toPage = <Item>(body: unknown): PagedResponse<Item> & { results: Item[] } => {
  const page = toRecord<PagedResponse<Item>>(body);
  return { ...page, results: toList<Item>(page.results ?? []) };
};

export const toText = (body: unknown): string => {
  if (typeof body !== 'string' || Validations.isHtmlPage(body)) throw unreadable(body);
  return body;
};

/** For requests whose answer says no more than that they were done. */
export const toDone = (body: unknown): void => {
  if (typeof body === 'string') throw unreadable(body);
};

/** Takes the data out of the identity service's envelope; a refusal is rejected with the envelope. */
export const toData = <Data>(body: unknown): Data => {
  const reply = toRecord<ApiResponse<Data>>(body);
  if (reply.status !== 1) throw reply satisfies ApiError;
  return reply.data;
};
