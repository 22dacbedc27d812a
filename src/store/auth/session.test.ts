// First, for it puts the phone in place.
import { startTestApp, until } from '../testApp';

import { SensitiveInfoStorageHelper } from '@/foundation/helpers/SensitiveInfoStorageHelper';

import { sessions } from '../../../local/members';
import { startupRequest } from '../app/actions';
import { getTokenCartGuestRequest } from '../shop/actions';
import { getUserInfoRequest, loginRequest, logoutRequest, updateBiometricPromptEnable } from './actions';
import { getSpeaker } from './session';
import type { SignInPayload } from './types';

/**
 * The callback is left out because `app.ask` supplies it.
 */
const MARIA: Omit<SignInPayload, 'callback'> = {
  email: 'maria@tav.example',
  phone: '',
  password: 'Adobo123!',
  fcm_token: 'phone',
  type: 'password',
};
/**
 * Signs in by phone number with the same password, and is the member with id 2.
 */
const JOSE = { ...MARIA, email: '', phone: '+639181234567' };

let app: Awaited<ReturnType<typeof startTestApp>>;
/** Moments at which store and clients were of two minds. */
let lies: unknown[];

beforeEach(async () => {
  app = await startTestApp();
  lies = [];
  // Runs after each dispatch and compares the authorization that the state calls for with the one
  // each client sends. Mismatches are collected instead of thrown, since an error in a subscriber
  // would come out of whichever dispatch happened to run it.
  app.store.subscribe(() => {
    const expected = getSpeaker(app.store.getState()).authorization;
    if (app.authorizations().some((found) => found !== expected)) lies.push([expected, app.authorizations()]);
  });
});
afterEach(() => {
  // Stopping comes before the check, so the app is stopped even when the check fails.
  app.stop();
  expect(lies).toEqual([]);
});

const signIn = (who = MARIA) => app.ask(loginRequest, who);
const member = () => app.auth().user?.userInfo?.entity_id;
/**
 * Resolves once the worker calls back. Without an argument the flag is undefined, which ends the
 * session at the service as well.
 */
const signOut = (needKillThisSession?: boolean) =>
  new Promise<void>((completedCallBack) => {
    app.store.dispatch(logoutRequest({ needKillThisSession, completedCallBack }));
  });

test('a member signs in and out, and both sides forget the session', async () => {
  const [session] = await signIn();
  const { access_token } = session as { access_token: string };
  expect(app.authorizations()).toEqual([`Bearer ${access_token}`]);
  expect(app.auth()).toMatchObject({
    user: { access_token, userInfo: { mail: MARIA.email } },
    lastLoginType: 'password',
  });
  expect(app.store.getState().notification.lstNotifications).not.toHaveLength(0);

  await signOut();
  expect(sessions(app.local.world).has(access_token)).toBe(false);
  // The guest's cart is opened in the background after sign-out has called back, so its token has
  // to be waited for.
  await until(() => app.auth().guest?.cartToken);
  expect(app.auth()).toMatchObject({ user: null, lastLoginInfo: { userId: 1 } });
  expect(app.store.getState().notification.lstNotifications).toBeUndefined();
  expect(app.authorizations()).toEqual([undefined]);
});

test.each(['api/user/info', 'api/user/is-popup', 'api/notification/list'])(
  'a sign-in that fails at %s leaves no trace',
  async (path) => {
    // `dailyMissions` is set aside, so the comparison below lets the missions differ after a
    // failed sign-in.
    const { dailyMissions, ...before } = app.auth();
    // The failure applies to one call only, which is why the last sign-in of this test can
    // succeed.
    app.local.command(`fail /identity/${path} 500 1`);
    expect(await signIn()).toEqual([null, expect.objectContaining({ message: 'no_internet_connection' })]);
    expect(app.auth()).toMatchObject(before);
    expect(app.authorizations()).toEqual([undefined]);
    expect((await signIn())[0]).toHaveProperty('access_token');
  },
);

test('the service says why it lets nobody in', async () => {
  expect(await signIn({ ...MARIA, password: 'Wrong1!' })).toEqual([
    null,
    expect.objectContaining({ code: 401, message: 'Sorry, your email, mobile number or password is incorrect.' }),
  ]);
  const [, refusal] = await signIn({ ...MARIA, email: 'lola@tav.example' });
  expect(refusal).toHaveProperty('data.last_accessed_time', '0');
});

test('a typed password takes the place of the one behind the biometric prompt', async () => {
  // Storage and flag are set by hand here, as a matching pair; the sign-ins below then show which
  // of them keeps the pair and which clears it.
  await SensitiveInfoStorageHelper.setSecureData({ username: MARIA.email, password: MARIA.password });
  app.store.dispatch(updateBiometricPromptEnable(true));

  await signIn({ ...MARIA, type: 'biometric' });
  expect(app.auth()).toMatchObject({ lastLoginType: 'biometric', isBiometricPromptEnable: true });
  await signOut();
  expect(app.auth()).toMatchObject({ lastLoginType: 'biometric', isBiometricPromptEnable: true });

  // Signing in with the type `password` clears the stored pair. Storage then reads as empty
  // strings and not as null.
  await signIn();
  expect(app.auth().isBiometricPromptEnable).toBe(false);
  expect(await SensitiveInfoStorageHelper.getSecureData()).toEqual({ username: '', password: '' });
});

test('each member is reminded of the missions once a day', async () => {
  const reminders: number[] = [];
  // The second sign-in of the same member on the same day brings no reminder, while another member
  // still gets one, so the day is remembered per member.
  for (const who of [MARIA, MARIA, JOSE]) {
    // Emptied in place, so the length read after the sign-in counts the notifications of that
    // round alone.
    device.notifications.length = 0;
    await signIn(who);
    reminders.push(device.notifications.length);
    await signOut();
  }
  expect(reminders).toEqual([1, 0, 1]);
});

describe('answers that come late', () => {
  test('the cart of a guest leaves a member who has signed in since alone', async () => {
    app.local.command('delay /commerce/api/cart-session-token 500 1');
    // Deliberately not awaited: the delayed cart answer has to arrive after the member has signed
    // in.
    const opened = app.ask(getTokenCartGuestRequest, {});
    await signIn();
    // The request still reports success, although the reducer drops the guest's token because the
    // user has an access token by then.
    expect(await opened).toEqual([true]);
    expect(member()).toBe(1);
  });

  test('the record of a member who has signed out goes to nobody, nor to the next one', async () => {
    await signIn();
    app.local.command('delay /identity/api/user/info 300 1');
    // Asked for in the name of the first member, and held back until the second has signed in.
    app.store.dispatch(getUserInfoRequest());
    await signOut();
    await signIn(JOSE);
    // Waits longer than the delay of 300; otherwise the check could pass before the late answer
    // had arrived.
    await new Promise((resolve) => setTimeout(resolve, 400));
    // The reducer only asks whether somebody is signed in, which is true here. The late record
    // must therefore be dropped before `getUserInfoSuccess` is dispatched.
    expect(member()).toBe(2);
  });
});

test('signing out succeeds without the service, and asks nothing of it when the session is dead', async () => {
  await signIn();
  app.local.command('fail /identity/ 0');
  await signOut();
  expect(app.auth().user?.access_token).toBeUndefined();

  app.local.command('heal');
  await signIn();
  // Read before signing out, because the reducer clears the user at once.
  const { access_token } = app.auth().user!;
  await signOut(false);
  expect(sessions(app.local.world).has(access_token)).toBe(true);
});

test('a new start keeps the session and ends ready, whatever fails', async () => {
  await signIn();
  app.local.command('fail / 500');
  app.store.dispatch(startupRequest());
  // Checked directly after the dispatch: the flag must already be down, or the wait below would
  // end on the value of the previous start.
  expect(app.store.getState().app.isAppReady).toBe(false);
  await until(() => app.store.getState().app.isAppReady);
  expect(member()).toBe(1);
});
