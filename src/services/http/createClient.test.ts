/*
 * Drives the API clients over real HTTP against a local server, then compares what the server
 * noted with what was asked for. One server serves all the tests, and its list of received
 * requests grows from one to the next. Before each test the clients lose their session and get the
 * server's address again. A changed answer stays until a test sets another.
 */
import { settings } from '@/foundation/settings';
import { I18n } from '@/foundation/texts/I18n';

import { ApiEndPoint } from '../ApiEndPoint';
import { authorizeClients, clearClients, CmsApi, EcomApi, ForumApi, IndentifyApi } from '../clients';
import { OutsideApi } from '../OutsideApi';
import { pathOf } from './addresses';
import { startTestServer } from './testServer';

// In a test a file comes from an address of its own, as in a browser.
jest.mock('@/platform/fileUpload', () => jest.requireActual('@/platform/fileUpload/index.web'));

const clients = [IndentifyApi, CmsApi, EcomApi, ForumApi];
/**
 * The keys are the field names the services expect, so the record can be spread straight into an
 * expected body.
 */
const CREDENTIALS = { client_id: 'the-app', client_secret: 'its-secret' };

let server: Awaited<ReturnType<typeof startTestServer>>;

// `withCredentials` reads the settings at each request, so filling the shared object once, before
// the first request, is enough.
beforeAll(async () => {
  server = await startTestServer();
  Object.assign(settings, { CLIENT_ID_API: CREDENTIALS.client_id, CLIENT_SECRET_API: CREDENTIALS.client_secret });
});
afterAll(() => server.stop());
// Clearing comes first because `init` takes over the authorization that `CmsApi` holds; the other
// way round a session could reach the next test.
beforeEach(() => {
  clearClients();
  clients.forEach((client) => client.init(server.address));
});

/**
 * The server notes a request before it answers, so the last entry belongs to this request as long
 * as no other one runs beside it.
 */
const sent = async (request: Promise<unknown>) => {
  await request;
  const { method, path, headers, body } = server.received.at(-1)!;
  return { line: `${method} ${path}`, headers, body };
};

it('writes addresses so that every value arrives as it was', async () => {
  // Each key is the request line that its value must produce. The requests are under way as soon
  // as the record is built.
  const addresses = {
    'GET /api/en/search?word=mac%20%26%20cheese&field_tags%5B0%5D=3': CmsApi.get(ApiEndPoint.searchRecipes, {
      word: 'mac & cheese',
      'field_tags[0]': 3,
      sort_by: undefined,
    }),
    'GET /api/product/detail/12': EcomApi.get(pathOf(ApiEndPoint.getProductDetail, { id: 12 })),
    'GET /cart?_format=json&page=0': EcomApi.get(ApiEndPoint.getCartInfo, { page: 0 }),
    'POST /api/otp/sms/5/a%2Fb%3F/request': IndentifyApi.post(
      pathOf(ApiEndPoint.sendOTPMobile, { uid: 5, hash: 'a/b?' }),
    ),
  };
  await Promise.all(Object.values(addresses));
  // The whole list is compared, so no request may have been sent before this test. Both sides are
  // sorted because parallel requests arrive in no fixed order.
  const lines = server.received.map(({ method, path }) => `${method} ${path}`);
  expect(lines.sort()).toEqual(Object.keys(addresses).sort());
});

it('adds the credentials of the app where a service asks for them', async () => {
  // An empty body stays an empty text, since `JSON.parse('')` would throw.
  const bodyOf = async (request: Promise<unknown>) => {
    const { body } = await sent(request);
    return body && JSON.parse(body);
  };
  // The app's own `client_id` replaces 'mine', because the credentials are laid over the given
  // fields.
  expect(await bodyOf(IndentifyApi.post('a', { client_id: 'mine', b: 1 }))).toEqual({ b: 1, ...CREDENTIALS });
  // `patch` without a body falls back to an empty record and so gets credentials, while the bare
  // `post` below sends nothing at all.
  expect(await bodyOf(ForumApi.patch('a'))).toEqual(CREDENTIALS);
  expect(await bodyOf(EcomApi.deleteWithBody('a', { b: 1 }))).toEqual({ b: 1, ...CREDENTIALS });
  expect(await bodyOf(CmsApi.post('a', { b: 1 }))).toEqual({ b: 1 });
  expect(await bodyOf(IndentifyApi.patch('a', { b: 1 }, { isNotTransform: true }))).toEqual({ b: 1 });
  // A list has no place for named fields and travels unchanged.
  expect(await bodyOf(EcomApi.post('a', [{ b: 1 }]))).toEqual([{ b: 1 }]);
  expect(await bodyOf(IndentifyApi.post('a'))).toBe('');

  // Credentials are appended to the form itself. The JSON content type must go, so that `fetch`
  // can write its own with the boundary.
  const form = new FormData();
  form.append('grant_type', 'google_login_grant');
  const { headers, body } = await sent(IndentifyApi.post('a', form));
  expect(headers['content-type']).toMatch(/^multipart\/form-data; boundary=/);
  for (const text of ['google_login_grant', ...Object.values(CREDENTIALS)]) expect(body).toContain(text);
});

it('uploads a file as it is and leaves a refusal to the caller', async () => {
  const picture = { uri: 'data:image/jpeg;base64,aGk=', mineType: 'image/jpeg' };
  server.answer(200, { fid: [{ value: 7 }] });
  const { line, headers, body } = await sent(CmsApi.uploadMedia(ApiEndPoint.uploadArticleThumbnail, picture));
  expect([line, body, headers['content-type']]).toEqual([
    'POST /file/upload/node/article/field_image',
    'hi',
    'application/octet-stream',
  ]);
  expect(headers['content-disposition']).toMatch(/^file; filename="\d+\.jpg"$/);

  // An upload reports its own failures: a 401 becomes a message made of the text and the field
  // errors, and a 200 whose body is no JSON object counts as a server problem.
  const failures = [
    [
      401,
      { message: 'Too big', errors: { picture: ' is too big' } },
      'Too big Your picture is too big. Please try again.',
    ],
    [200, 'no JSON', I18n.t('There_may_be_a_problem_with_the_server__Please_try_again!')],
  ] as const;
  for (const [status, answer, message] of failures) {
    server.answer(status, answer);
    await expect(CmsApi.uploadMedia('a', picture)).rejects.toMatchObject({ message });
  }
  // Nothing resets the answer between tests, so the usual one is put back here.
  server.answer(200, {});
});

describe('the session', () => {
  // This order is also the order of the values in the expectations below.
  const names = ['authorization', 'commerce-cart-token', 'x-csrf-token', 'user-agent', 'accept-language', 'platform'];
  const session = async (client: (typeof clients)[number]) => {
    const { headers } = await sent(client.get('a'));
    // Node's `fetch` fills in 'node' as user agent and '*' as language when a client sets none;
    // both are dropped here.
    return names.map((name) => headers[name]).filter((value) => value && value !== 'node' && value !== '*');
  };
  const APP = ['ANDROID_APP', 'en-EN', 'android'];

  it('is either that of a member or the cart of a guest', async () => {
    authorizeClients('Bearer one');
    expect(await session(EcomApi)).toEqual(['Bearer one', ...APP]);
    EcomApi.setHeaderToken('cart', true);
    expect(await session(EcomApi)).toEqual(['cart', ...APP]);
    EcomApi.setHeaderToken('Bearer two');
    expect(await session(EcomApi)).toEqual(['Bearer two', ...APP]);
    // An empty cart token removes only the cart header, so the member stays signed in.
    EcomApi.setHeaderToken('', true);
    expect(await session(EcomApi)).toEqual(['Bearer two', ...APP]);
  });

  it('stays out of what is asked for nobody', async () => {
    authorizeClients('Bearer one');
    // An empty text removes the header for this one request; leaving the option out would send the
    // member's.
    const { headers } = await sent(IndentifyApi.get('a', {}, { authorization: '' }));
    expect(headers).not.toHaveProperty('authorization');
  });

  it('leaves nothing behind when it ends', async () => {
    authorizeClients('Bearer one');
    IndentifyApi.setHeaderSessionToke('csrf');
    expect(await session(IndentifyApi)).toEqual(['Bearer one', 'csrf', ...APP]);
    clearClients();
    // `IndentifyApi` falls back to the plain headers, of which only the platform is among the
    // names, while `CmsApi` keeps its agent and language.
    expect(await session(IndentifyApi)).toEqual(['android']);
    expect(await session(CmsApi)).toEqual(APP);
  });

  // The clients hold a member's session here, yet the outside requests carry only what they are
  // given.
  it('never goes to services of others', async () => {
    authorizeClients('Bearer one');
    const { headers, line } = await sent(
      OutsideApi.get(`${server.address}me`, { fields: 'id,name' }, { Authorization: 'Bearer theirs' }),
    );
    expect([line, headers.authorization, headers.platform]).toEqual([
      'GET /me?fields=id%2Cname',
      'Bearer theirs',
      undefined,
    ]);
    const form = await sent(OutsideApi.postForm(`${server.address}token`, { code: 'a b' }));
    expect([form.body, form.headers.authorization]).toEqual(['code=a%20b', undefined]);
  });
});
