import { WebviewMessageType } from '../constants/WebviewMessageType';
import { webSiteOrigin } from './links';

/** What the app says about the person in the storage of a page; the web site reads it there. */
export const PAGE_CREDENTIALS = ['guest_token', 'access_token', 'refresh_token', 'aliasUser'] as const;

type Values = Readonly<Record<string, string | undefined>>;

/** A value as a piece of script that no quote, backslash or closing tag in it can end. */
export const scriptLiteral = (value: unknown) =>
  JSON.stringify(value).replace(/[<\u2028\u2029]/g, (sign) => `\\u${sign.charCodeAt(0).toString(16).padStart(4, '0')}`);

/** As the page storage keeps them: a missing value is the text "undefined". */
const asTexts = (values: Values) =>
  scriptLiteral(Object.fromEntries(Object.entries(values).map(([key, value]) => [key, String(value)])));

/** Someone else's page is loaded again with these values; one that knows the person already only gets what is new. */
const introduce = (mark: (typeof PAGE_CREDENTIALS)[number], values: Values) => `
(function (values) {
  var isKnown = localStorage.getItem(${scriptLiteral(mark)}) === values[${scriptLiteral(mark)}];
  if (!isKnown) ${scriptLiteral(PAGE_CREDENTIALS)}.forEach(function (key) { localStorage.removeItem(key); });
  for (var key in values) localStorage.setItem(key, values[key]);
  if (!isKnown) location.reload();
})(${asTexts({ isWebView: 'true', ...values })});`;

/** Scripts that the app runs in the pages of the web site. */
const webviewConfig = {
  /** The bridge: what the page posts to itself comes to the app. */
  addPostMessage: () => `
window.postMessage = function (message) { window.ReactNativeWebView.postMessage(JSON.stringify(message)); };`,

  addUserCredential: (accessToken: string, refreshToken: string, alias?: string) =>
    introduce('access_token', { access_token: accessToken, refresh_token: refreshToken, aliasUser: alias }),

  addGuestCartToken: (token: string) => introduce('guest_token', { guest_token: token }),

  /** For a person whom the web site doesn't know: whoever was there before must not be left in the page. */
  removeCredentials: () => `
(function (keys) {
  var left = keys.filter(function (key) { return localStorage.getItem(key) !== null; });
  left.forEach(function (key) { localStorage.removeItem(key); });
  if (left.length > 0) location.reload();
})(${scriptLiteral(PAGE_CREDENTIALS)});`,

  /** Reports the page as ready once its storage holds exactly these values. */
  addLocalStorageChecker: (values: Values) => `
(function (values) {
  for (var key in values) if (localStorage.getItem(key) !== values[key]) return;
  window.postMessage(${scriptLiteral(JSON.stringify({ webview: { type: WebviewMessageType.WEBVIEW_READY } }))});
})(${asTexts(values)});`,
};

/** Talks with the pages of the web site inside the app. */
export const WebviewHelper = {
  webviewConfig,

  /** The page may have given way to a stranger's since its address was read, so the script itself looks again. */
  onWebSiteOnly: (script: string) => `
(function () {
  'use strict';
  if (location.origin.toLowerCase() !== ${scriptLiteral(webSiteOrigin() ?? '')}) return;
  ${script}
})();`,
};
