// First, for it puts the phone in place.
import { startTestApp } from '../testApp';

import { AppConstants } from '@/foundation/constants/AppConstants';
import { AppNavigator } from '@/navigation/AppNavigator';

import { actions } from '../actions';

const REFUSED = 'This answer was asked for at the console.';
const CODE = { uid: 1, hash: 'abc' };
const MARIA = { email: 'maria@tav.example', phone: '', password: 'Adobo123!', fcm_token: '', type: 'password' };

let app: Awaited<ReturnType<typeof startTestApp>>;
let isLoading = false;

beforeEach(async () => {
  app = await startTestApp();
  AppNavigator.setRefDialog({
    showDialog: ({ screen }) => (screen === 'Loading' ? Number((isLoading = true)) : 1),
    closeDialog: () => void (isLoading = false),
    checkDialogIsLockingDown: () => false,
    showToast: () => undefined,
  });
  await app.ask(actions.loginRequest, MARIA);
});
afterEach(() => app.stop());

/** Sends a request and gives what its screen hears, whichever of its callbacks that is. */
const hear = (creator: (payload: any) => { type: string }, payload: object) =>
  new Promise((resolve) => {
    const done = (...answer: unknown[]) => resolve(answer.at(-1));
    app.store.dispatch(creator({ ...payload, callback: done, onSuccess: () => resolve('done'), onError: done }));
  });

test.each([
  [actions.checkExistAccountRequest, { check_account_exist: true }],
  [actions.registerAccountRequest, { check_account_exist: false }],
  [actions.sendOTPRequest, { type: 'email', data: CODE }],
  [actions.resendOTPRequest, { data: CODE }],
  [actions.verifyOTPRequest, { type: 'email', data: CODE, otp: '123456' }],
  [actions.forgotPasswordRequest, { email: MARIA.email, phone: '' }],
  [actions.resetPasswordRequest, { pass_current: 'a', pass: 'b', pass_confirm: 'b' }],
  [actions.updateInfoUserRequest, { alias: 'Marya', userToken: 'Bearer new' }],
  [actions.updateInfoCurrentUserRequest, { submitData: {} }],
  [actions.updateInfoCurrentUserRequest, { submitData: {}, apiType: 'aliasOnly' }],
  [actions.updateNotificationRequest, { submitData: {} }],
  [actions.unLinkSocialRequest, { socialTypeKey: 'social_auth_google', securePassword: '' }],
  [actions.checkPasswordRequest, { submitData: { password: '' } }],
  [actions.deleteAccountRequest, {}],
  [actions.confirmDeleteAccountRequest, { submitData: { reason: 1 } }],
])('%s: a refusal inside a good answer is told, and nobody is signed out', async (creator, payload) => {
  app.local.command('fail /identity/api/ 200');
  expect(await hear(creator, payload)).toBe(REFUSED);
  expect(isLoading).toBe(false);
  expect(app.auth().user?.access_token).toBeTruthy();
});

/** The code that the service has just sent. */
const newCode = () => app.local.said.at(-1)!.slice(-6);

test('a forgotten password is replaced by way of a code', async () => {
  app.store.dispatch(actions.logoutRequest());
  const [account] = await app.ask(actions.forgotPasswordRequest, { email: MARIA.email, phone: '' });
  const verify = (otp: string) => app.ask(actions.verifyOTPRequest, { type: 'email', data: account, otp });
  expect(await verify('abcdef')).toEqual([null, 'Invalid OTP code']);
  const [answer] = await verify(newCode());

  const pass = 'Sinigang1!';
  const fields = { pass, pass_confirm: pass, data: (answer as { data: object }).data };
  expect(await app.ask(actions.resetPasswordRequest, fields)).toEqual([true]);
  expect(await app.ask(actions.loginRequest, MARIA)).toEqual([null, expect.objectContaining({ code: 401 })]);
  expect((await app.ask(actions.loginRequest, { ...MARIA, password: pass }))[0]).toBeTruthy();
});

test('who changes the password signs in again', async () => {
  const pass = 'Sinigang1!';
  const change = (pass_current: string) =>
    app.ask(actions.resetPasswordRequest, { pass_current, pass, pass_confirm: pass });
  expect(await change('Wrong1!')).toEqual([false, 'The current password is incorrect.']);
  expect(app.auth().user?.access_token).toBeTruthy();
  expect(await change(MARIA.password)).toEqual([true]);
  expect(app.auth().user?.access_token).toBeUndefined();
});

test('the first code is asked for with an empty captcha, a newer one with its token', async () => {
  const asked = jest.spyOn(globalThis, 'fetch');
  const [account] = await app.ask(actions.forgotPasswordRequest, { email: MARIA.email, phone: '' });
  await app.ask(actions.sendOTPRequest, { type: 'sms', data: account });
  await app.ask(actions.sendOTPRequest, { type: 'sms', data: { ...(account as object), g_recaptcha: 'a token' } });
  const captchas = asked.mock.calls.map(([address]) => String(address).split('g_recaptcha=')[1]);
  expect(captchas.filter((captcha) => captcha !== undefined)).toEqual(['', 'a%20token']);
});

test('an answer without anything in it means a sent code, but neither an account nor a session', async () => {
  const empty = { status: 200, text: async () => '{"status":1}' } as Response;
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(empty);
  expect(await app.ask(actions.sendOTPRequest, { type: 'email', data: CODE })).toEqual([{}]);
  expect(await app.ask(actions.forgotPasswordRequest, { email: MARIA.email, phone: '' })).toEqual([
    null,
    expect.stringContaining('problem with the server'),
  ]);
  expect(await app.ask(actions.loginRequest, MARIA)).toEqual([
    null,
    expect.objectContaining({ message: AppConstants.UNKNOW_ERROR_MESSAGE }),
  ]);
});

test('a referral code is known or not', async () => {
  const check = (code: string) => app.ask(actions.checkValidReferralCode, { code });
  expect(await check(String(app.auth().user?.userInfo?.field_ascentis_member_id))).toEqual(['success']);
  expect(await check('nobody')).toEqual([null, 'error']);
});
