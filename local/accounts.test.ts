/** @jest-environment node */
import { visit } from './testing';

let visitor: Awaited<ReturnType<typeof visit>>;
// A new visitor for each test, so accounts, sessions and headers changed by one don't reach the
// next. The form token comes first because routes such as `user/edit` are wrapped in
// `withFormToken`.
beforeEach(async () => {
  visitor = await visit();
  await visitor.takeFormToken();
});
afterEach(() => visitor.close());

const post = (path: string, body: object) => visitor.ask('POST', `/identity/api/${path}`, body);
/**
 * Takes the last six characters of the newest line the server has said, so it must be read before
 * the server says anything else.
 */
const lastCode = () => visitor.local.said.at(-1)!.slice(-6);

const FORM = {
  first_name: 'Nena',
  email: 'nena@example.com',
  phone: '+639990000001',
  pass: 'Sinigang1!',
  pass_confirm: 'Sinigang1!',
};

test('a new account is proven by its code, which works once', async () => {
  expect(await post('user/register', { ...FORM, email: 'maria@tav.example' })).toMatchObject({
    status: 400,
    body: { errors: { email: expect.stringContaining('already taken') } },
  });
  const { uid, hash } = (await post('user/register', FORM)).body.data;
  // The password signs in even before the code is verified, and "0" marks an account that hasn't
  // been used yet.
  expect((await visitor.signIn(FORM.email, FORM.pass)).body.data.last_accessed_time).toBe('0');

  await post(`otp/mail/${uid}/${hash}/request?g_recaptcha=`, {});
  const otp = lastCode();
  const verify = (code: string) => post(`otp/${uid}/${hash}/verify`, { otp: code, type: 'email' });
  // A wrong code doesn't use up the right one: the next line still succeeds with it, and only its
  // second use gives 404.
  expect((await verify('abcdef')).body.message).toBe('Invalid OTP code');
  expect((await verify(otp)).body).toMatchObject({ token_type: 'Bearer', access_token: expect.any(String) });
  expect((await verify(otp)).status).toBe(404);
  expect((await visitor.signIn(FORM.email, FORM.pass)).status).toBe(200);
});

test('a forgotten password is replaced, and every session of the member ends', async () => {
  await visitor.signIn();
  // Kept for later, then taken off the headers, so the password is asked for as somebody who isn't
  // signed in.
  const session = visitor.headers.Authorization!;
  delete visitor.headers.Authorization;

  const { uid, hash } = (await post('user/forgot-password', { email: 'maria@tav.example', phone: '' })).body.data;
  const data = (await post(`otp/${uid}/${hash}/verify`, { otp: lastCode() })).body;
  visitor.headers.Authorization = `Bearer ${data.access_token}`;
  // The refused attempt leaves the token and `data` usable, since the same ones succeed right
  // after it.
  expect((await post('user/reset-password', { pass: 'short', pass_confirm: 'short', data })).status).toBe(400);
  const reset = await post('user/reset-password', { pass: FORM.pass, pass_confirm: FORM.pass, data });
  expect(reset.body.status).toBe(1);

  visitor.headers.Authorization = session;
  // Nobody signed this session out; the reset alone ended it.
  expect((await visitor.ask('GET', '/identity/api/user/info')).status).toBe(401);
  delete visitor.headers.Authorization;
  expect((await visitor.signIn()).status).toBe(401);
  expect((await visitor.signIn('maria@tav.example', FORM.pass)).status).toBe(200);
});

test('a social account that is new becomes a member through the profile form', async () => {
  const form = { grant_type: 'google_login_grant', google_access_token: 'somebody', fcm_token: '' };
  const { access_token } = (await visitor.sendForm('/identity/oauth/token', form)).body;
  visitor.headers.Authorization = `Bearer ${access_token}`;
  // Asks the server anew on each call. The field is missing until `user/edit` sets it to the text
  // "false", not to a boolean.
  const first = async () => (await visitor.ask('GET', '/identity/api/user/info')).body.data.field_u_first_login;
  expect(await first()).toBeUndefined();
  expect((await post('user/edit', { alias: 'Gina', email: 'gina@example.com', phone: '+639990000002' })).status).toBe(
    200,
  );
  expect(await first()).toBe('false');
});
