/*
 * Answers the logins in the browser from the device double, without contacting a provider: what is
 * set under `device.social` decides between an answer, 'cancel' and an error.
 */
import { device } from '../deviceDouble';
import type { FacebookProfile, GoogleAnswer, SocialLogins, TiktokProfile } from './types';

/** What the provider's window answers, as a script has set it. */
async function answerOf<T>(provider: keyof typeof device.social): Promise<Partial<T> | 'cancel'> {
  const answer = device.social[provider];
  if (answer instanceof Error) throw answer;
  return answer as Partial<T> | 'cancel';
}

export const social: SocialLogins = {
  async facebook() {
    const answer = await answerOf<FacebookProfile & { accessToken: string }>('facebook');
    if (answer === 'cancel') return answer;
    // The token is split off with a default, and the fields that remain become the profile.
    const { accessToken = 'browser-facebook', ...profile } = answer;
    return { accessToken, profile };
  },

  async google() {
    const answer = await answerOf<GoogleAnswer>('google');
    return answer === 'cancel' ? answer : { accessToken: answer.accessToken ?? '', user: answer.user ?? {} };
  },

  async apple() {
    throw new Error('Apple login is only there on an iPhone');
  },

  async tiktok() {
    const answer = await answerOf<TiktokProfile & { authCode: string }>('tiktok');
    if (answer === 'cancel') return answer;
    const { authCode = 'browser-tiktok', ...profile } = answer;
    // With 'abc' as the code, the token is 'abc' and the open id 'abc-id'.
    return { authCode, codeVerifier: '', token: { access_token: authCode, open_id: `${authCode}-id` }, profile };
  },
};
