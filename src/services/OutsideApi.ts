import { AppConstants } from '@/foundation/constants/AppConstants';
import type { ApiError } from '@/foundation/records/api';

import { type Query, queryText, withQuery } from './http/addresses';
import { type Headers, type Message, send } from './http/send';
import { fieldsOf, serverProblem } from './http/failures';

const ask = async (message: Message): Promise<unknown> => {
  const { status, body } = await send(message).catch(() => {
    throw serverProblem();
  });
  if (status < 400) return body;
  throw { message: AppConstants.UNKNOW_ERROR_MESSAGE, ...fieldsOf(body) } satisfies ApiError;
};

/**
 * Services of others, such as the login providers. They get what the caller gives and nothing of the app's session or
 * credentials, and no refusal of theirs ends the session.
 */
export const OutsideApi = {
  get: (address: string, query?: Query, headers: Headers = {}) =>
    ask({ method: 'GET', address: withQuery(address, query), headers: { Accept: 'application/json', ...headers } }),
  postForm: (address: string, fields: Query) =>
    ask({
      method: 'POST',
      address,
      headers: { Accept: 'application/json', 'Content-Type': 'application/x-www-form-urlencoded' },
      body: queryText(fields),
    }),
};
