// First, for it puts the phone in place.
import { startTestApp, until } from '../testApp';

import { members } from '../../../local/members';
import { loginRequest, loginSocialRequest } from './actions';

const MARIA = { email: 'maria@tav.example', phone: '', password: 'Adobo123!', fcm_token: '', type: 'password' };

let app: Awaited<ReturnType<typeof startTestApp>>;
beforeEach(async () => {
  app = await startTestApp();
  members(app.local.world).forEach((member) => (member.social = {}));
});
afterEach(() => app.stop());

const maria = () => members(app.local.world)[0]!;
const signInBy = (loginType: string) => app.ask(loginSocialRequest, { loginType });

test.each([
  ['google', 'social_auth_google', 'browser-google'],
  ['fb', 'social_auth_facebook', 'browser-facebook'],
  ['tiktok', 'social_auth_tiktok_decouple', 'browser-tiktok'],
])('%s: a linked account signs its member in', async (provider, key, token) => {
  maria().social[key] = token;
  const [session] = await signInBy(provider);
  expect(app.authorizations()).toEqual([`Bearer ${(session as { access_token: string }).access_token}`]);
  expect(app.auth()).toMatchObject({ lastLoginType: 'social', user: { userInfo: { mail: MARIA.email } } });
});

test.each([
  ['google', { givenName: 'Gina', familyName: 'Santos', email: 'gina.santos@example.com' }],
  ['fb', { givenName: 'Felix Jun', familyName: 'Ramos', email: 'felix.ramos@example.com' }],
  ['tiktok', { field_u_alias: 'Tina Cooks', email: 'browser-tiktok-id@tiktok.com' }],
])('%s: an account that is new goes to registration and signs nobody in', async (provider, dataSocial) => {
  const [signUp] = await signInBy(provider);
  expect(signUp).toMatchObject({ needRegister: true, dataSocial, dataUser: { is_admin: 0 } });
  expect(signUp).toHaveProperty('dataUser.token', expect.stringMatching(/^Bearer ./));
  expect(app.auth().user?.access_token).toBeUndefined();
  expect(app.authorizations()).toEqual([undefined]);
});

describe('linking an account to the member who is signed in', () => {
  let own: string;
  beforeEach(async () => {
    await app.ask(loginRequest, MARIA);
    own = app.auth().user!.access_token;
  });

  test('puts the new session in force everywhere', async () => {
    const callback = jest.fn();
    app.store.dispatch(loginSocialRequest({ loginType: 'google', callback }));
    await until(() => app.auth().user?.socialLink?.social_auth_google);
    const { access_token, userInfo } = app.auth().user!;
    expect(access_token).not.toBe(own);
    expect(userInfo?.mail).toBe(MARIA.email);
    expect(app.authorizations()).toEqual([`Bearer ${access_token}`]);
    expect(callback).not.toHaveBeenCalled();
  });

  test.each([
    ['refused', () => app.local.command('fail /identity/oauth 400')],
    ['cut off half way', () => app.local.command('fail /identity/api/user/info 500')],
    ['new to the service', () => delete maria().profile.field_u_first_login],
  ])('leaves the own session when the account is %s', async (_, prepare) => {
    prepare();
    await signInBy('google');
    expect(app.auth().user?.access_token).toBe(own);
    expect(app.authorizations()).toEqual([`Bearer ${own}`]);
  });
});

test('who backs out at the provider hears nothing; a failure there is told', async () => {
  const callback = jest.fn();
  device.social.facebook = 'cancel';
  app.store.dispatch(loginSocialRequest({ loginType: 'fb', callback }));
  device.social.tiktok = new Error('The login was cancelled');
  app.store.dispatch(loginSocialRequest({ loginType: 'tiktok', callback }));
  await new Promise((resolve) => setTimeout(resolve, 20));
  device.social.google = new Error('No network');
  expect(await signInBy('google')).toEqual([null, 'No network']);
  expect(callback).not.toHaveBeenCalled();
});
