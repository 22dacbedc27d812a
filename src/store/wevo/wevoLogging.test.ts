/*
 * Checks which records wevoLogging sends and in what order, on fake timers and with a stubbed
 * request. The tests share one store and the state inside wevoLogging, so what one test leaves
 * open carries over to the next.
 */
import { wevoRequests } from '@/services/wevoRequests';

import { store } from '../store';
import { startExploreWevo } from './actions';
import { wevoLogging } from './wevoLogging';

const INFO = { wevo_estore_url: 'https://store.example', sso_expiry: 9, sso_token: 'secret' };

jest.useFakeTimers();
const send = jest.spyOn(wevoRequests, 'sendWevoLogging').mockResolvedValue(undefined as never);
const sent = async (): Promise<any[]> => {
  // Covers both waits in a row: 500 ms until a step is written, then 800 ms until the batch goes
  // out.
  await jest.advanceTimersByTimeAsync(2000);
  return send.mock.calls.splice(0).map(([record]) => record);
};
const events = async () => (await sent()).map(({ event, result }) => `${event} ${result?.status}`);

const visit = () => {
  store.dispatch(startExploreWevo({ interactionType: 'banner_click' }));
  wevoLogging.exploringWevo(true);
  wevoLogging.ssoSignedIn(true);
  wevoLogging.iframeLoadCompleted(INFO);
};

test('a visit is told step by step, without the token', async () => {
  visit();
  const records = await sent();
  // The sign-on is written at once and the other two 500 ms later, but the batch follows the
  // numeric step keys.
  expect(records.map(({ event }) => event)).toEqual(['user_exploring', 'user_sso_wevo', 'iframe_initiation']);
  expect(JSON.stringify(records)).not.toContain('secret');

  wevoLogging.leaveWevo();
  // The first call cleared the page, so this one returns early.
  wevoLogging.leaveWevo();
  expect(await events()).toEqual(['user_leaving undefined']);
});

test('a page that failed stays failed until the member comes again', async () => {
  wevoLogging.iframeLoadCompleted(INFO, { message: 'No answer' });
  // Without an error of its own, this call takes over the one kept with the page.
  wevoLogging.iframeLoadCompleted(INFO);
  expect((await sent())[0].result).toMatchObject({ status: 'failed', description: 'No answer' });
  wevoLogging.leaveWevo();
  wevoLogging.iframeLoadCompleted(INFO);
  expect(await events()).toContain('iframe_initiation success');
});

test('what a member has to add is told only of a visit that a banner or the menu began', async () => {
  wevoLogging.exploringWevo(false, 'phone');
  // The first test's visit was ended once it was written, so the store holds none here.
  expect(await sent()).toEqual([]);
  store.dispatch(startExploreWevo({ interactionType: 'banner_click' }));
  wevoLogging.exploringWevo(false, 'phone');
  expect((await sent())[0]).toMatchObject({
    details: { interaction_type: 'banner_click' },
    result: { status: 'failed', description: 'Phone number is required' },
  });
});

test('nothing is sent after a step that could not be', async () => {
  // The first send fails, which ends the loop: the other two records of the batch are dropped.
  send.mockRejectedValueOnce({});
  visit();
  expect(await events()).toEqual(['user_exploring success']);
});
