/*
 * Draws nothing; a check answers on a later timer tick with the device double's token, or with an
 * error when that token is null.
 */
import { useImperativeHandle } from 'react';

import { device } from '../deviceDouble';
import type { CaptchaView } from './types';

export const Captcha: CaptchaView = ({ ref, onToken, onError }) => {
  useImperativeHandle(ref, () => ({
    verify() {
      const token = device.captchaToken;
      setTimeout(() => (token === null ? onError(new Error('The captcha failed')) : onToken(token)));
    },
  }));
  return null;
};
