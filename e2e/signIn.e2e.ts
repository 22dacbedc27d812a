/*
 * Checks the ways into the app: as guest, by password, by a code sent to the person, through
 * accounts of other services and by finger. The helpers fill whichever form is open and read codes
 * from the messages that the local server has noted in `said`. `device` plays the phone: its log
 * tells which events went out, and its settings decide how other services and the sensor respond.
 */
import type { Page } from '@playwright/test';

import type { LocalServer } from '../local/server';
import type { Device } from '../src/platform/deviceDouble';
import { expect, test } from './test';

const PASSWORD = 'Adobo123!';

const openLogin = async (page: Page) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Log in' }).click();
};

/**
 * Expects the login form to be open already with its email field, and sends it with Enter.
 */
const signIn = async (page: Page, username: string, password = PASSWORD) => {
  await page.getByRole('textbox', { name: 'Email' }).fill(username);
  await page.getByRole('textbox', { name: 'Password' }).fill(password);
  await page.keyboard.press('Enter');
};

const greeting = (page: Page, name: string) => page.getByText(`Hello, ${name}`).first();

/** The code that was sent last, or one that isn't. */
const codeOf = ({ said }: LocalServer, isRight = true) => {
  // Takes the six digits that end the latest message. It throws when nothing has been sent yet, so
  // wait for the message first.
  const code = /\d{6}$/.exec(said.at(-1)!)![0];
  // A wrong code differs in its last digit only, which goes up by one and from 9 to 0: 123456
  // becomes 123457, 123459 becomes 123450. It can't be right by chance.
  return isRight ? code : code.replace(/.$/, (digit) => String((Number(digit) + 1) % 10));
};

const enterCode = async (page: Page, local: LocalServer, isRight?: boolean) => {
  // The countdown shows that the code has been sent, so its message can be read.
  await expect(page.getByText(/Resend Code in \d+s/)).toBeVisible();
  // Typing goes to whatever has the focus, so it must be on the first digit. From there the fields
  // have to pass it on by themselves.
  await expect(page.getByRole('textbox', { name: 'Digit 1' })).toBeFocused();
  await page.keyboard.type(codeOf(local, isRight));
  await page.getByRole('button', { name: 'Submit' }).click();
};

const attributionEvents = (page: Page) =>
  page.evaluate(() => device.log.filter(({ service }) => service === 'attribution').map(({ name }) => name));

/** Puts a name and a password where the app keeps them for whoever signs in by finger. */
const keepCredential = (page: Page, credential: Record<string, string>) =>
  page.evaluate(async (entries) => {
    // The key can't be exported, so it is stored as a key object. IndexedDB can hold one,
    // localStorage only strings.
    const key = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']);
    await new Promise((done) => {
      const opening = indexedDB.open('tav-vault', 1);
      // Called only when the database doesn't exist yet in this version. The store has to be made
      // here, before the transaction below can use it.
      opening.onupgradeneeded = () => opening.result.createObjectStore('keys');
      opening.onsuccess = () => {
        const saving = opening.result.transaction('keys', 'readwrite');
        saving.objectStore('keys').put(key, 'key');
        // Goes on only when the transaction is complete, so the key is surely kept before the page
        // is loaded again.
        saving.oncomplete = done;
      };
    });
    for (const [name, value] of Object.entries(entries)) {
      // AES-GCM must not use the same start value twice with one key, so each entry gets its own.
      const iv = crypto.getRandomValues(new Uint8Array(12));
      const cipher = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, new TextEncoder().encode(value));
      // The 12 bytes of the start value come first, then the cipher text with its 16 byte tag, all
      // as base64. The nine letters of the password thus make 12 + 9 + 16 = 37 bytes, or 52
      // characters.
      localStorage.setItem(`TAVPref.${name}`, btoa(String.fromCharCode(...iv, ...new Uint8Array(cipher))));
    }
  }, credential);

test('a guest looks around, and is a guest again after a restart', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('link', { name: 'Continue as guest' }).click();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  await page.reload();
  // Being a guest isn't remembered: the start screen comes again and the choice is made anew.
  await page.getByRole('link', { name: 'Continue as guest' }).click();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});

test('a guest who wants to save something is asked in first', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('link', { name: 'Continue as guest' }).click();
  await page.getByRole('tab', { name: 'Cook' }).click();
  await page.getByRole('checkbox', { name: 'Save' }).first().click();
  await expect(page.getByRole('heading', { name: 'Welcome, Guest!' })).toBeVisible();
  await page.getByRole('button', { name: 'Log in' }).click();
  await signIn(page, 'maria@tav.example');
  await expect(greeting(page, 'Marya Luto')).toBeVisible();
});

test('a wrong password says so, the right one signs in for good, and signing out ends it', async ({ page }) => {
  await openLogin(page);
  await signIn(page, 'maria@tav.example', 'wrong');
  await expect(page.getByRole('alert')).toHaveText('Sorry, your email, mobile number or password is incorrect.');
  // After a refusal the address stays in the form, so only the password has to be typed again.
  await expect(page.getByRole('textbox', { name: 'Email' })).toHaveValue('maria@tav.example');

  await signIn(page, 'maria@tav.example');
  await expect(greeting(page, 'Marya Luto')).toBeVisible();
  expect(await attributionEvents(page)).toContain('af_login');
  // Looks through all that is stored for the password in plain letters.
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain(PASSWORD);
  // The address is nothing but the origin, so no screen name or sign-in data has got into it.
  expect(page.url()).toMatch(/^http:\/\/localhost:\d+\/$/);

  await page.reload();
  await expect(greeting(page, 'Marya Luto')).toBeVisible();
  await page.getByRole('button', { name: 'Menu' }).click();
  await page.getByRole('button', { name: 'Logout' }).click();
  await expect(page.getByRole('textbox', { name: 'Email' })).toBeVisible();
  // Without this reload a session that was left in storage after signing out wouldn't be noticed.
  await page.reload();
  await expect(page.getByRole('link', { name: 'Continue as guest' })).toBeVisible();
});

test('the form names what is missing, and a mobile number takes the place of the address', async ({ page, local }) => {
  await openLogin(page);
  await page.getByRole('textbox', { name: 'Email' }).fill('maria');
  await page.getByRole('button', { name: 'Log in', exact: true }).click();
  // Both messages appear together and in the order of the fields: the address is malformed, the
  // password empty.
  await expect(page.getByRole('alert')).toHaveText(['Please provide a valid email address', 'This field is required']);

  await page.getByRole('link', { name: 'Log in with Mobile no.' }).click();
  // Changing to the mobile number clears the messages, and "maria" isn't carried over into the new
  // field.
  await expect(page.getByRole('alert')).toHaveCount(0);
  await expect(page.getByRole('textbox', { name: 'Mobile number' })).toHaveValue('');

  // Goes to Japan and back, so the number below must be sent with the country chosen last, +63.
  await page.getByRole('button', { name: '+63' }).click();
  await page.getByText('Japan').click();
  await page.getByRole('button', { name: '+81' }).click();
  await page.getByRole('button', { name: 'Philippines' }).click();

  // Two taps send one sign-in.
  const sent: string[] = [];
  page.on('request', (request) => request.url().endsWith('/api/user/login') && sent.push(request.postData() ?? ''));
  // Keeps the first sign-in under way while the second tap arrives. With a quick answer the form
  // might be gone by then.
  local.command('delay /identity/api/user/login 500');
  await page.getByRole('textbox', { name: 'Mobile number' }).fill('9171234567');
  await page.getByRole('textbox', { name: 'Password' }).fill(PASSWORD);
  await page.getByRole('button', { name: 'Log in', exact: true }).dblclick();
  await expect(greeting(page, 'Marya Luto')).toBeVisible();
  expect(sent).toHaveLength(1);
  // The number is sent with its country in front, and the address that was typed before the change
  // is sent empty.
  expect(JSON.parse(sent[0]!)).toMatchObject({ phone: '+639171234567', email: '', type: 'password' });
});

test('an account that was never verified is, by a code of which the first try was wrong', async ({ page, local }) => {
  await openLogin(page);
  await signIn(page, 'lola@tav.example');
  await page.getByRole('button', { name: 'OTP code will be sent to email' }).click();
  await enterCode(page, local, false);
  await expect(page.getByRole('alert')).toHaveText('Invalid OTP code');
  // No new message was sent, so this is the same code with its right last digit. The helper also
  // checks that the focus is back on the first digit after the refusal.
  await enterCode(page, local);
  await expect(page.getByRole('heading', { name: 'Account Verified!' })).toBeVisible();
  expect(await attributionEvents(page)).toContain('af_complete_registration');

  await page.getByRole('button', { name: 'Log in' }).click();
  await signIn(page, 'lola@tav.example');
  await expect(greeting(page, 'Lola Cora')).toBeVisible();
});

test('a code that has run out makes way for a new one', async ({ page, local }) => {
  // Has to be in place before the page loads, so that the app's timers run by this clock.
  await page.clock.install();
  // The server's clock doesn't run ahead with the phone's: without its expiry the phone counts for itself.
  await page.route('**/api/otp/sms/**', async (route) => {
    // The request still reaches the server, which sends a real code. Only the data of its answer
    // is emptied on the way back.
    const response = await route.fetch();
    await route.fulfill({ response, json: { ...(await response.json()), data: {} } });
  });
  await openLogin(page);
  await signIn(page, 'lola@tav.example');
  await page.getByRole('button', { name: 'OTP code will be sent to mobile no.' }).click();
  // Accepts 110 to 129 seconds, so a moment lost before the check does no harm.
  await expect(page.getByText(/in 1[12]\ds/)).toBeVisible();
  // Takes the phone's clock 121 seconds on, just past the countdown, without any real waiting.
  await page.clock.runFor(121_000);
  await page.getByRole('button', { name: 'Resend' }).click();
  // Waits for the second message, as `enterCode` takes the latest one and would otherwise type the
  // old code.
  await expect.poll(() => local.said).toHaveLength(2);
  await enterCode(page, local);
  await expect(page.getByRole('heading', { name: 'Account Verified!' })).toBeVisible();
  // Not back to the code, which is used up.
  await page.evaluate(() => device.back());
  await expect(page.getByRole('textbox', { name: 'Email' })).toBeVisible();
});

test('a forgotten password gives way to a new one', async ({ page, local }) => {
  await openLogin(page);
  await page.getByRole('link', { name: 'Forgot your password?' }).click();
  await page.getByRole('button', { name: 'OTP code will be sent to email' }).click();
  // An address without an account is told so before any code is asked for, and the form stays for
  // another try.
  await page.getByRole('textbox', { name: 'Email' }).fill('nobody@tav.example');
  await page.keyboard.press('Enter');
  await expect(page.getByText('There is no account with this email address or mobile number.')).toBeVisible();
  await page.getByRole('button', { name: 'Ok' }).click();
  await page.getByRole('textbox', { name: 'Email' }).fill('maria@tav.example');
  await page.keyboard.press('Enter');
  await enterCode(page, local);

  // "Confirm new password" contains this name as well, so without `exact` two fields would match.
  const password = page.getByRole('textbox', { name: 'New password', exact: true });
  await password.fill('Sinigang1');
  await page.getByRole('textbox', { name: 'Confirm new password' }).fill('Sinigang');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('alert')).toHaveText('Passwords do not match. Kindly retype your password');
  await password.fill('Sinigang1!');
  await page.getByRole('textbox', { name: 'Confirm new password' }).fill('Sinigang1!');
  await page.keyboard.press('Enter');
  await page.getByRole('button', { name: 'Back to Log in' }).click();

  // Signing in with the new password shows that the server has taken it, not just that the form
  // was closed.
  await signIn(page, 'maria@tav.example', 'Sinigang1!');
  await expect(greeting(page, 'Marya Luto')).toBeVisible();
});

test('the accounts of others sign in, lead to registration, fail aloud or are left alone', async ({ page }) => {
  await openLogin(page);
  // One service is given up by the person, the other fails. The check for the alert allows a
  // single one, so the cancelled try must have left none of its own.
  await page.evaluate(() => Object.assign(device.social, { google: 'cancel', tiktok: new Error('TikTok is away') }));
  await page.getByRole('button', { name: 'Google' }).click();
  await page.getByRole('button', { name: 'TikTok' }).click();
  await expect(page.getByRole('alert')).toContainText('TikTok is away');

  // Here the other service agrees, but the server knows no member for it, so the app leads on to
  // registration.
  await page.evaluate(() => Object.assign(device.social, { google: { accessToken: 'new', user: {} } }));
  await page.getByRole('button', { name: 'Google' }).click();
  await expect(page.getByText('Account does not exist. Please register to use the app')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Register' })).toBeVisible();

  await openLogin(page);
  await page.getByRole('button', { name: 'Facebook' }).click();
  await expect(greeting(page, 'Marya Luto')).toBeVisible();
});

test('a finger in place of the password', async ({ page }) => {
  await page.addInitScript(() => {
    globalThis.device = { biometrics: { sensor: 'Touch ID', accepts: false } } as Device;
  });
  await page.goto('/');
  // Storage belongs to an origin, so the page has to be open before anything can be put there.
  // `openLogin` then loads it again, and the app starts with the credential in place.
  await keepCredential(page, { Username: 'maria@tav.example', SecureInfo: PASSWORD });
  await openLogin(page);
  await page.getByRole('button', { name: 'Sign in with fingerprint' }).click();
  await expect(page.getByText('Touch ID failed')).toBeVisible();
  // Changes the sensor of the running app, so the second try succeeds without a new start.
  await page.evaluate(() => Object.assign(device.biometrics, { accepts: true }));
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByText('Touch ID successful')).toBeVisible();
  await expect(greeting(page, 'Marya Luto')).toBeVisible();
});
