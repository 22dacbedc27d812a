/*
 * Checks that required settings are reported in the order of the name table, whether they are
 * absent, empty or, for the key, of the wrong length.
 */
import { missingSettings, readSettings } from './settings';

test('settings that the app cannot do without are named when they are missing', () => {
  const given = {
    INDENTIFY_URL: 'https://id.example/',
    CMS_URL: 'https://cms.example/',
    ECOM_URL: 'https://shop.example/',
    FORUM_URL: '',
    WEB_DOMAIN: 'https://www.example/',
    CLIENT_ID_API: 'app',
    PERSIST_ENCRYPTION_KEY: 'sixteen-letters!',
  };
  // `FORUM_URL` is empty and `CLIENT_SECRET_API` absent; `readSettings` turns both into empty
  // text.
  expect(missingSettings(readSettings(given))).toEqual(['FORUM_URL', 'CLIENT_SECRET_API']);
  const whole = { ...given, FORUM_URL: 'https://f.example/', CLIENT_SECRET_API: 's' };
  expect(missingSettings(readSettings(whole))).toEqual([]);
  // Nine characters where sixteen are needed, so a filled-in key still counts as missing.
  const key = { PERSIST_ENCRYPTION_KEY: 'too short' };
  expect(missingSettings(readSettings({ ...whole, ...key }))).toEqual(Object.keys(key));
});
