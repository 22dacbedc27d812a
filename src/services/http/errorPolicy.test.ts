/*
 * Pins down what a failed request gives its caller, what the member sees and which outage question
 * goes out, for each of the four clients. A table pairs a session and an answer with the outcome
 * per client; further tests cover broken answers, many failures at once and answers that come
 * late. Dialogs and navigation are recorded instead of shown. Timers are faked while the network
 * runs for real, so a delayed dialog appears only when a test moves the clock.
 */
import type { RequestListener } from 'node:http';

import { AppConstants } from '@/foundation/constants/AppConstants';
import { settings } from '@/foundation/settings';
import { I18n } from '@/foundation/texts/I18n';
import { AppNavigator } from '@/navigation/AppNavigator';
import { ROUTE_NAMES } from '@/navigation/routeNames';

import { toRecord } from '../answers';
import { authorizeClients, clearClients, CmsApi, EcomApi, ForumApi, IndentifyApi } from '../clients';
import { startTestServer } from './testServer';

/**
 * The order counts: the position of a name here picks its outcome in each row of the table.
 */
const clients = { IndentifyApi, CmsApi, EcomApi, ForumApi };

const HTML = '<html lang="en"><body>We will be back</body></html>';
const REFUSAL = { message: 'No pasta left', errors: { title: ' is too long' } };
/**
 * With a 403 this text means a lost session, whereas `REFUSAL` with the same status means
 * something forbidden.
 */
const NO_TOKEN = { message: 'X-CSRF-Token request header is missing' };
const BLOCKED = { message: 'Your account is temporarily blocked.' };
const UNEXPLAINED = { message: AppConstants.UNKNOW_ERROR_MESSAGE };

const PROBLEM = { name: '', message: I18n.t('There_may_be_a_problem_with_the_server__Please_try_again!') };
const HEARTBEAT = '/api/heartbeat/check';
/**
 * Both questions reach the same server; the 'site/' in `WEB_DOMAIN` keeps their paths apart.
 */
const SITE = '/site/api/check-server';
const SERVER_PAGE = [ROUTE_NAMES.WEB_PAGE_VIEW, 'web_page_view_error'];

/**
 * A field left out means that nothing of the kind may happen: no dialog, no page, no question.
 */
interface Outcome {
  caught: object;
  dialog?: string;
  page?: unknown;
  probe?: string;
}

/**
 * The caller gets an empty error when the session ends, since the dialog does the telling.
 */
const expired: Outcome = { caught: {}, dialog: I18n.t('Your_session_has_expired,_please_login_again') };
const blocked: Outcome = { caught: {}, dialog: BLOCKED.message };
const caught = (error: object): Outcome => ({ caught: error });
const toAll = (outcome: Outcome) => [outcome, outcome, outcome, outcome];

let server: Awaited<ReturnType<typeof startTestServer>>;
let dialogs: { message?: unknown; onDialogClosed?: () => void }[];
let pages: unknown[];

/**
 * A request that succeeds yields a text, which equals none of the expected errors, so it can't
 * pass for a failure.
 */
const failureOf = (request: Promise<unknown>) =>
  request.then(
    () => 'it was done',
    (error) => error,
  );
/**
 * Gives the network real turns of the event loop, for two seconds at most. It doesn't throw when
 * time runs out; the expectation after it fails instead.
 */
const until = async (condition: () => boolean) => {
  for (const started = performance.now(); !condition() && performance.now() - started < 2000;) {
    await new Promise(setImmediate);
  }
};
/**
 * Leaves out the failing requests themselves, which the server notes too.
 */
const probes = () => server.received.map(({ path }) => path).filter((path) => path === HEARTBEAT || path === SITE);
const messages = () => dialogs.map(({ message }) => message);

beforeAll(async () => {
  server = await startTestServer();
  // The questions about outages take their addresses from the settings, not from a client, so
  // these must point to the test server as well.
  Object.assign(settings, { INDENTIFY_URL: server.address, WEB_DOMAIN: `${server.address}site/` });
  AppNavigator.setRefDialog({
    showDialog: (options) => dialogs.push(options),
    closeDialog: () => undefined,
    checkDialogIsLockingDown: () => false,
    showToast: () => undefined,
  });
  // Skips the params and keeps name and key as a pair, while `replaceAllStack` leaves a bare name.
  // Expected pages have these two shapes.
  jest.spyOn(AppNavigator, 'navigate').mockImplementation((name, ...[, key]) => void pages.push([name, key]));
  jest.spyOn(AppNavigator, 'replaceAllStack').mockImplementation((name) => void pages.push(name));
});
afterAll(() => server.stop());

/**
 * Kept outside the hook so that it adds up: the times of earlier questions outlive a test, and a
 * clock set back would hold new ones off.
 */
let now = Date.now();

beforeEach(() => {
  // A minute later each time: what one test has asked the services holds for a while.
  now += 60_000;
  // The functions left real are those that Node's network and `until` need to get on; the
  // `setTimeout` behind pauses and time limits is faked.
  jest.useFakeTimers({ now, doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate', 'performance'] });
  // Emptied in place, because the server goes on writing to this same array.
  server.received.length = 0;
  dialogs = [];
  pages = [];
  clearClients();
  Object.values(clients).forEach((client) => client.init(server.address));
});
// Closes what was opened and runs the timers due within two seconds, so that nothing pending
// reaches the next test.
afterEach(() => {
  dialogs.forEach(({ onDialogClosed }) => onDialogClosed?.());
  jest.advanceTimersByTime(2000);
  jest.useRealTimers();
});

/**
 * An empty session in the table stands for a guest: `authorizeClients` isn't called then.
 */
const MEMBER = 'Bearer member';

// The outcomes stand in the order identity, content, shop, forum.
const rows: [what: string, session: string, status: number, body: unknown, outcomes: Outcome[]][] = [
  ['a refusal', MEMBER, 400, REFUSAL, toAll(caught(REFUSAL))],
  ['a blocked account', MEMBER, 400, BLOCKED, [caught(BLOCKED), blocked, blocked, blocked]],
  ['a member without a right', MEMBER, 401, REFUSAL, toAll(expired)],
  ['a guest without a right', '', 401, REFUSAL, [caught({ code: 401, ...REFUSAL }), expired, expired, expired]],
  ['a lost session', MEMBER, 403, NO_TOKEN, toAll(expired)],
  ['a guest without a token', '', 403, NO_TOKEN, [caught({ code: 403, ...NO_TOKEN }), expired, expired, expired]],
  [
    'something forbidden',
    MEMBER,
    403,
    REFUSAL,
    [
      caught({ code: 403, ...REFUSAL }),
      caught({ name: '', ...UNEXPLAINED }),
      caught({ name: '', ...UNEXPLAINED }),
      caught({ code: 403, ...REFUSAL }),
    ],
  ],
  [
    'a page of a firewall',
    MEMBER,
    403,
    HTML,
    [{ code: 403 }, { name: '' }, { name: '' }, { code: 403 }].map((fields) => ({
      caught: { ...fields, ...UNEXPLAINED },
      page: SERVER_PAGE,
    })),
  ],
  ['nothing there', MEMBER, 404, REFUSAL, toAll(caught(REFUSAL))],
  ['nothing there and nothing said', MEMBER, 404, '', toAll(caught(UNEXPLAINED))],
  ['bare words', MEMBER, 422, 'Too much salt', toAll(caught({ message: 'Too much salt' }))],
  ['a crash', MEMBER, 500, REFUSAL, toAll(caught({ ...REFUSAL, message: 'no_internet_connection' }))],
  ['a crash with a text', MEMBER, 500, 'Fatal', toAll(caught({ message: 'no_internet_connection' }))],
  ['a service that rests', MEMBER, 503, '', toAll({ caught: PROBLEM, probe: HEARTBEAT })],
  ['a broken gateway', MEMBER, 502, HTML, toAll({ caught: PROBLEM, probe: SITE })],
];

describe.each(rows)('%s', (_what, session, status, body, outcomes) => {
  it.each(Object.keys(clients).map((name, index) => [name, outcomes[index]!] as const))('%s', async (name, outcome) => {
    if (session) authorizeClients(session);
    server.answer(status, body);
    expect(await failureOf(clients[name as keyof typeof clients].get('api/kitchen'))).toEqual(outcome.caught);
    // The failed request doesn't wait for the question it sets off, so its arrival has to be
    // awaited separately.
    await until(() => probes().length > 0 || !outcome.probe);
    // Exactly the pause before a dialog; with less, none would have opened yet.
    jest.advanceTimersByTime(300);
    // An outcome left out becomes an empty list: `[[]].flat()` is `[]`.
    expect({ dialogs: messages(), pages, probes: probes() }).toEqual({
      dialogs: [outcome.dialog ?? []].flat(),
      pages: outcome.page ? [outcome.page] : [],
      probes: [outcome.probe ?? []].flat(),
    });
  });
});

describe('no whole answer', () => {
  const cuts: [what: string, answer: RequestListener][] = [
    ['the line is cut', (_request, response) => response.destroy()],
    [
      'the answer is cut off',
      (_request, response) => {
        // Promises 99 bytes and breaks off after 11, so the status 200 arrives but reading the
        // body fails. `send` rejects, and the failure is met as one without an answer.
        response.writeHead(200, { 'Content-Length': 99 });
        response.write('{"results":', () => response.destroy());
      },
    ],
    ['nothing comes within a minute', () => jest.advanceTimersByTime(60_000)],
  ];

  it.each(cuts)('%s', async (_what, answer) => {
    // The question about the site gets a whole answer without `isDie`, so no backup page opens.
    server.answerBy((request, response) => (request.url === SITE ? response.end('{}') : answer(request, response)));
    expect(await failureOf(CmsApi.get('api/kitchen'))).toEqual(PROBLEM);
    await until(() => probes().length > 0);
    expect(probes()).toEqual([SITE]);
  });
});

describe('many failures at once', () => {
  // Twelve requests, three from each of the four clients.
  const failEverywhere = () =>
    Promise.all(Object.values(clients).flatMap((client) => [1, 2, 3].map(() => failureOf(client.get('api/kitchen')))));

  // The first dialog is still open in the second round, as `onDialogClosed` is called only after
  // the test.
  it('tell a lost session once, and not again until it has ended', async () => {
    authorizeClients(MEMBER);
    server.answer(401);
    await failEverywhere();
    jest.advanceTimersByTime(300);
    await failEverywhere();
    jest.advanceTimersByTime(300);
    expect(messages()).toEqual([expired.dialog]);
  });

  // The question gets its own status: maintenance needs one from 400 to 499, here 418, together
  // with `status: false`, while the site check looks at `isDie` alone.
  it.each([
    [503, HEARTBEAT, { status: false }, 418, [ROUTE_NAMES.MAINTENANCE_MODE, 'maintenance_mode']],
    [504, SITE, { isDie: true }, 200, ROUTE_NAMES.BACK_UP_WEB_VIEW],
  ])('after %i ask %s once and open one page', async (status, probe, says, probeStatus, page) => {
    server.answerBy((request, response) =>
      response.writeHead(request.url === probe ? probeStatus : status).end(JSON.stringify(says)),
    );
    await failEverywhere();
    await until(() => pages.length > 0);
    expect({ probes: probes(), pages }).toEqual({ probes: [probe], pages: [page] });
  });
});

it('leaves a new session alone when an answer to the old one comes late', async () => {
  authorizeClients(MEMBER);
  // The session changes while the request is on its way. The 401 then belongs to an authorization
  // the client no longer holds, so no dialog opens.
  server.answerBy((_request, response) => {
    authorizeClients('Bearer other');
    response.writeHead(401).end();
  });
  expect(await failureOf(ForumApi.get('api/kitchen'))).toEqual({});
  jest.advanceTimersByTime(300);
  expect(messages()).toEqual([]);
});

it('gives a refused password back to who asked for it', async () => {
  authorizeClients(MEMBER);
  server.answer(401, REFUSAL);
  // `isAuthor` turns the 401 into an error for the caller, with the code added, although a member
  // is signed in.
  const failure = await failureOf(IndentifyApi.post('api/password', {}, { isAuthor: true }));
  expect(failure).toEqual({ code: 401, ...REFUSAL });
  jest.advanceTimersByTime(300);
  expect(messages()).toEqual([]);
});

it('shows a page that comes in place of data, and fails the request that wanted data', async () => {
  server.answer(200, HTML);
  // The client itself resolves with the page's text; it is `toRecord` that rejects.
  expect(await failureOf(CmsApi.get('api/kitchen').then(toRecord))).toEqual({});
  expect(pages).toEqual([SERVER_PAGE]);
});
