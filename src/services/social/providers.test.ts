/*
 * Runs the Facebook and TikTok grants from login to profile, with the platform windows, the HMAC
 * and the network replaced by fakes. The real helpers run in between, so the tests check both what
 * is sent out and how the answers become a member's fields. Each test sets its fakes before it
 * asks for a grant.
 */
import { AppConstants } from '@/foundation/constants/AppConstants';
import { settings } from '@/foundation/settings';
import { social } from '@/platform/social';

import { OutsideApi } from '../OutsideApi';
import { socialGrants } from './socialGrants';

// As on a phone, where the windows tell no more than they must.
jest.mock('@/platform/social', () => ({
  social: { facebook: async () => ({ accessToken: 'fb token' }), tiktok: jest.fn() },
}));
// The fake writes key and text into its result, so 'secret of fb token' shows that both arrived
// and in the right order.
jest.mock('@/platform/hmac', () => ({ hmac: { sha256: async (key: string, text: string) => `${key} of ${text}` } }));

/**
 * Takes the same two steps for either provider: get the grant, then ask it for the profile. A
 * cancelled login is handed back as it is.
 */
const profileOf = async (provider: 'fb' | 'tiktok') => {
  const grant = await socialGrants[provider]();
  return grant === 'cancel' ? grant : grant.getProfile({ entity_id: 1 });
};

// The first row covers an app without a secret, where no proof is expected.
test.each([
  ['', undefined],
  ['secret', 'secret of fb token'],
])('Facebook is asked for the profile with the proof of the secret "%s"', async (FB_APP_SECRET, appsecret_proof) => {
  // The helper reads the secret at the time of the call, so setting it here is early enough.
  Object.assign(settings, { FB_APP_SECRET });
  const get = jest.spyOn(OutsideApi, 'get').mockResolvedValue({ name: 'Ana Maria Cruz', email: 'ana@example.com' });
  // The last word becomes the family name and the rest the given name: 'Ana Maria Cruz' splits
  // into 'Ana Maria' and 'Cruz'.
  expect(await profileOf('fb')).toMatchObject({ givenName: 'Ana Maria', familyName: 'Cruz', email: 'ana@example.com' });
  expect(get.mock.lastCall?.[1]).toEqual({ fields: 'id,name,email', access_token: 'fb token', appsecret_proof });
});

test('TikTok turns its code into a token and names the person', async () => {
  jest.mocked(social.tiktok).mockResolvedValue({ authCode: 'code', codeVerifier: 'verifier' });
  const post = jest.spyOn(OutsideApi, 'postForm').mockResolvedValue({ access_token: 'token', open_id: 'id' });
  const get = jest.spyOn(OutsideApi, 'get').mockResolvedValue({ data: { user: { display_name: 'Tina' } } });
  // The faked user has no e-mail address, so the expected one is built from the token's `open_id`.
  expect(await profileOf('tiktok')).toEqual({ field_u_alias: 'Tina', email: 'id@tiktok.com' });
  expect(post.mock.lastCall?.[1]).toMatchObject({ code: 'code', code_verifier: 'verifier' });
  expect(get.mock.lastCall?.[2]).toEqual({ Authorization: 'Bearer token' });

  // Clearing forgets the successful exchange above, so the count at the end covers the failures
  // alone.
  post.mockClear().mockResolvedValue({ error: 'invalid_grant' });
  // `toThrow` with a string looks for it inside the message, so the text 'Error: ' must be part of
  // the message itself.
  await expect(socialGrants.tiktok()).rejects.toThrow(`Error: ${AppConstants.UNKNOW_ERROR_MESSAGE}`);
  jest.mocked(social.tiktok).mockResolvedValue({ authCode: '', codeVerifier: '' });
  await expect(socialGrants.tiktok()).rejects.toThrow();
  // The single call belongs to the refused code; the empty code must fail before anything is
  // posted.
  expect(post).toHaveBeenCalledTimes(1);
});
