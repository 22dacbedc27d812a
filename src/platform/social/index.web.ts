import { device } from '../deviceDouble';
import type { FacebookAnswer, GoogleAnswer, SocialLogins, TiktokAnswer } from './types';

/** What the provider's window answers, as a script has set it. */
async function answerOf<T>(provider: keyof typeof device.social): Promise<Partial<T> | 'cancel'> {
  const answer = device.social[provider];
  if (answer instanceof Error) throw answer;
  return answer as Partial<T> | 'cancel';
}

export const social: SocialLogins = {
  async facebook() {
    const answer = await answerOf<FacebookAnswer>('facebook');
    return answer === 'cancel' ? answer : { ...answer, accessToken: answer.accessToken ?? '' };
  },

  async google() {
    const answer = await answerOf<GoogleAnswer>('google');
    return answer === 'cancel' ? answer : { accessToken: answer.accessToken ?? '', user: answer.user ?? {} };
  },

  async apple() {
    throw new Error('Apple login is only there on an iPhone');
  },

  async tiktok() {
    const answer = await answerOf<TiktokAnswer>('tiktok');
    return answer === 'cancel' ? answer : { authCode: answer.authCode ?? '', codeVerifier: answer.codeVerifier ?? '' };
  },
};
