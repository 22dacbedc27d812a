import { AppConstants } from '@/foundation/constants/AppConstants';
import { Validations } from '@/foundation/helpers/Validations';
import type { ApiError, ApiResponse } from '@/foundation/records/api';
import type { EntityId, PagedResponse } from '@/foundation/records/paging';

import { serverProblem } from './http/failures';

// Readers of answers: `client.get(path).then(toRecord<Recipe>)`. An answer of another shape is a failed request.

const isRecord = (body: unknown): body is object => typeof body === 'object' && body !== null;

/** The client has already shown a page that came in place of data. */
const unreadable = (body: unknown): ApiError => (Validations.isHtmlPage(body) ? {} : serverProblem());

export const toRecord = <Shape extends object>(body: unknown): Shape => {
  if (!isRecord(body)) throw unreadable(body);
  return body as Shape;
};

/** Without the gaps that a service may leave. */
export const toList = <Item>(body: unknown): Item[] => {
  if (!Array.isArray(body)) throw unreadable(body);
  return body.filter((item) => item !== null);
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

/** The identity service can refuse inside an answer that looks done. */
export const agreed = <Reply>(reply: Reply): Reply => {
  const { status, message } = (reply ?? {}) as Partial<ApiResponse>;
  if (status !== undefined && status !== 1) {
    throw { ...reply, message: message || AppConstants.UNKNOW_ERROR_MESSAGE } as ApiError;
  }
  return reply;
};

/** What lies in the identity service's envelope. */
export const toData = <Data>(body: unknown): Data => agreed(toRecord<ApiResponse<Data>>(body)).data;

/** As `toDone`, for the identity service. */
export const toAgreement = (body: unknown): void => toDone(agreed(body));

/** The id that a service gave to an uploaded file. */
export const toFileId = (body: unknown): EntityId => {
  const { fid } = toRecord<{ fid?: { value?: EntityId }[] }>(body);
  const id = fid?.[0]?.value;
  if (id === undefined) throw unreadable(body);
  return id;
};
