/*
 * Runs checks through the provider with the browser captcha in place of the default one, and
 * records which callbacks are called.
 */
import { renderHook } from '@testing-library/react-native';

import { CaptchaVerificationProvider, useCaptchaVerification } from './CaptchaVerificationProvider';

jest.mock('@/platform/captcha', () => jest.requireActual('@/platform/captcha/index.web'));

const settle = () => new Promise((resolve) => setTimeout(resolve, 5));

test('each check ends in one call, and a newer one takes over', async () => {
  const { result } = renderHook(useCaptchaVerification, { wrapper: CaptchaVerificationProvider });
  const heard: string[] = [];
  const verify = (name: string) =>
    result.current.letsVerifyCaptcha({
      onCompleted: (token) => heard.push(`${name} ${token}`),
      onFailed: (error) => heard.push(`${name} ${error.message}`),
    });

  verify('first');
  // Replaces the callbacks of the first check before a token has come, so the first hears nothing.
  verify('second');
  await settle();
  // Without a token the captcha reports an error, which reaches the check through `onFailed`.
  device.captchaToken = null;
  verify('third');
  await settle();
  expect(heard).toEqual(['second browser-captcha', 'third The captcha failed']);
});
