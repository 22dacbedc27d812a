import { push } from '@/platform/push';

import { readPushToken } from './readPushToken';

jest.mock('@/platform/push', () => ({ push: { getToken: jest.fn() } }));

test.each([
  ['is refused', () => Promise.reject(new Error('No play services'))],
  ['never comes', () => new Promise<string>(() => undefined)],
])('a push token that %s is an empty one', async (_, getToken) => {
  jest.useFakeTimers();
  jest.mocked(push.getToken).mockImplementation(getToken);
  const token = readPushToken();
  await jest.advanceTimersByTimeAsync(3000);
  expect(await token).toBe('');
});
