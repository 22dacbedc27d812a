import { getErrorMessage } from '@/foundation/helpers/errors';
import { getSpecificTypeFromMineType } from '@/foundation/helpers/media';
import { generateUniqueId } from '@/foundation/helpers/random';
import type { ApiError } from '@/foundation/records/api';
import type { AttachedMediaFileType } from '@/foundation/records/attachments';
import { settings } from '@/foundation/settings';
import { I18n } from '@/foundation/texts/I18n';
import { uploadFile } from '@/platform/fileUpload';

import { addressOf, type Query } from './addresses';
import type { ClientRules } from './ClientRules';
import { appHeaders, type ClientName, defaultHeaders, plainHeaders } from './defaultHeaders';
import { type Failure, meetFailure } from './errorPolicy';
import { type Answer, type Headers, type Message, read, send } from './send';
import { showServerPage } from './serverPage';
import { serverProblem } from './failures';

interface RequestOptions {
  /** They are laid over those of the client. */
  headers?: Headers;
  /** Speaks for this session, or with an empty text for nobody. Its end isn't that of the member who is signed in. */
  authorization?: string;
  /** A refusal goes back to the caller instead of ending the session. */
  isAuthor?: boolean;
  /** The body goes without the app's credentials. */
  isNotTransform?: boolean;
}

/** A picked photo or video. */
export type UploadItem = Pick<AttachedMediaFileType, 'uri' | 'mineType'>;

/** A record or a list goes as JSON, a `FormData` as a form. */
type Body = object | undefined;

/** Milliseconds; a video over a slow line needs its time. */
const UPLOAD_TIME_OUT = 10 * 60_000;

const nameFor = (mimeType = 'image/jpeg') => `${generateUniqueId()}.${getSpecificTypeFromMineType(mimeType)}`;

const withCredentials = (body: Body): Body => {
  const credentials = { client_secret: settings.CLIENT_SECRET_API, client_id: settings.CLIENT_ID_API };
  if (!body || Array.isArray(body)) return body;
  if (!(body instanceof FormData)) return { ...body, ...credentials };
  Object.entries(credentials).forEach(([name, value]) => body.append(name, value));
  return body;
};

/** One backend: where it lies, what every request to it carries, and what happens when one fails. */
export const createClient = (name: ClientName, rules: ClientRules) => {
  let base = '';

  const exchange = async (message: Message, session: Pick<Failure, 'authorization' | 'isAuthor'>): Promise<unknown> => {
    const answer: Answer | undefined = await send(message).catch(() => undefined);
    if (!answer || answer.status < 200 || answer.status >= 300) {
      throw meetFailure({ client: name, rules, answer, ...session });
    }
    showServerPage(answer.body);
    return answer.body;
  };

  const request = (
    method: Message['method'],
    path: string,
    given: Body,
    options: RequestOptions = {},
    query?: Query,
  ) => {
    const body = rules.sendsCredentials && !options.isNotTransform ? withCredentials(given) : given;
    const { Authorization } = defaultHeaders[name];
    const { authorization, isAuthor } = options;
    const headers: Headers = { ...defaultHeaders[name], ...options.headers };
    if (authorization) headers.Authorization = authorization;
    else if (authorization === '') delete headers.Authorization;
    if (isAuthor) headers.isAuthor = 'true';
    // The boundary of a form is known to who writes it.
    if (body instanceof FormData) delete headers['Content-Type'];
    const message = { method, address: addressOf(base, path, I18n.locale(), query), headers };
    return exchange(
      { ...message, body: body instanceof FormData ? body : body && JSON.stringify(body) },
      { authorization: authorization === undefined ? Authorization : undefined, isAuthor },
    );
  };

  return {
    init(address: string) {
      base = address;
      const { Authorization } = defaultHeaders.CmsApi;
      defaultHeaders[name] = { ...appHeaders(), ...(Authorization && { Authorization }) };
    },

    get: (path: string, query?: Query, options?: RequestOptions) => request('GET', path, undefined, options, query),
    post: (path: string, body?: object, options?: RequestOptions) => request('POST', path, body, options),
    patch: (path: string, body: object = {}, options?: RequestOptions) => request('PATCH', path, body, options),
    deleteWithBody: (path: string, body?: object, options?: RequestOptions) => request('DELETE', path, body, options),

    /** Sends a picked file as it is. A failure is the caller's business alone: it opens nothing. */
    async uploadMedia(path: string, { uri, mineType }: UploadItem, fileName = nameFor(mineType)): Promise<unknown> {
      const headers = {
        ...defaultHeaders[name],
        Accept: 'application/json, text/plain, */*',
        'Content-Type': 'application/octet-stream',
        'Content-Disposition': `file; filename="${fileName}"`,
      };
      const address = addressOf(base, path, I18n.locale());
      const answer = await uploadFile({ address, uri, headers, timeout: UPLOAD_TIME_OUT }).catch(() => undefined);
      const body = answer && read(answer.body);
      if (!body || typeof body !== 'object') throw serverProblem();
      if (answer.status >= 400) throw { message: getErrorMessage(body) } satisfies ApiError;
      return body;
    },

    /** The authorization of a member (token type, a blank, token) or the cart of a guest: never both. */
    setHeaderToken(token: string, isCart = false) {
      const headers = defaultHeaders[name];
      if (token && isCart) delete headers.Authorization;
      else delete headers['Commerce-Cart-Token'];
      if (token) headers[isCart ? 'Commerce-Cart-Token' : 'Authorization'] = token;
    },
    setHeaderSessionToke(token: string) {
      if (token) defaultHeaders[name]['X-CSRF-Token'] = token;
      else delete defaultHeaders[name]['X-CSRF-Token'];
    },
    clearHeaderToken() {
      defaultHeaders[name] = rules.keepsAgent ? appHeaders() : plainHeaders();
    },
  };
};
