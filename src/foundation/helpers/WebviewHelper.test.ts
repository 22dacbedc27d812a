import { runInNewContext } from 'node:vm';

import { webSiteOrigin } from './links';
import { WebviewHelper } from './WebviewHelper';

jest.mock('../settings', () => ({ settings: { WEB_DOMAIN: 'https://Tav.example/' } }));

const { addGuestCartToken, addLocalStorageChecker, addPostMessage, addUserCredential, removeCredentials } =
  WebviewHelper.webviewConfig;

/** A page with this storage, in which scripts really run. */
const openPage = (stored: Record<string, string> = {}, origin = 'https://tav.example') => {
  const storage = new Map(Object.entries(stored));
  const page = { reloads: 0, said: [] as string[] };
  const scope = {
    localStorage: {
      getItem: (key: string) => storage.get(key) ?? null,
      setItem: (key: string, value: unknown) => storage.set(key, String(value)),
      removeItem: (key: string) => storage.delete(key),
    },
    location: { origin, reload: () => (page.reloads += 1) },
    ReactNativeWebView: { postMessage: (text: string) => page.said.push(text) },
    window: {} as unknown,
  };
  scope.window = scope;
  const run = (...scripts: string[]) => runInNewContext(scripts.join('\n'), scope);
  return { page, run, stored: () => Object.fromEntries(storage) };
};

const NASTY = `a"b'c\\d\n</script>\u2028é`;

test('a page of somebody else learns who uses the app and is loaded again, once', () => {
  const { page, run, stored } = openPage({ guest_token: 'old', theme: 'dark' });
  const script = addUserCredential(NASTY, '', NASTY);
  run(script);
  run(script);
  expect(stored()).toEqual({
    theme: 'dark',
    isWebView: 'true',
    access_token: NASTY,
    refresh_token: '',
    aliasUser: NASTY,
  });
  expect(page.reloads).toBe(1);

  run(addGuestCartToken('cart'));
  expect(stored()).toEqual({ theme: 'dark', isWebView: 'true', guest_token: 'cart' });
  run(removeCredentials(), removeCredentials());
  expect(stored()).toEqual({ theme: 'dark', isWebView: 'true' });
  expect(page.reloads).toBe(3);
});

test('a member who has only changed the nickname is not kept waiting', () => {
  const { page, run, stored } = openPage({ access_token: 'a', refresh_token: 'r', aliasUser: 'Ana' });
  run(addUserCredential('a', 'r'));
  expect(stored()).toMatchObject({ aliasUser: 'undefined' });
  expect(page.reloads).toBe(0);
});

test.each([
  ['all as expected', { isWebView: 'true', refresh_token: '' }, 1],
  ['one differs', { isWebView: 'true', refresh_token: 'r' }, 0],
  ['one is missing', { isWebView: 'true' }, 0],
])('a page is ready once its storage is: %s', (_case, stored, reports) => {
  const { page, run } = openPage(stored);
  run(addPostMessage(), addLocalStorageChecker({ isWebView: 'true', refresh_token: '' }));
  expect(page.said.map((text) => JSON.parse(JSON.parse(text)))).toEqual(
    Array(reports).fill({ webview: { type: 'WEBVIEW_READY' } }),
  );
});

test.each([
  [webSiteOrigin()!, true],
  ['https://tav.example.evil.example', false],
  ['http://tav.example', false],
])('scripts stay out of the pages of strangers: %s', (origin, runs) => {
  const { run, stored } = openPage({}, origin);
  run(WebviewHelper.onWebSiteOnly(addGuestCartToken('cart')));
  expect('guest_token' in stored()).toBe(runs);
});
