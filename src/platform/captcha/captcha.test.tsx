/*
 * Checks the captcha's time limit with fake timers and a WebView that loads no page. startCheck
 * renders the component, begins a check and returns say, which plays the part of the page by
 * sending its messages as JSON.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';

import { Captcha } from '.';
import type { CaptchaHandle } from './types';

// A plain string serves as a host component, which say can find by its type.
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

const startCheck = () => {
  const captcha = createRef<CaptchaHandle>();
  const outcome = { onToken: jest.fn(), onError: jest.fn() };
  render(<Captcha ref={captcha} siteKey="key" baseUrl="https://tav.example/" {...outcome} />);
  act(() => captcha.current?.verify());
  const say = (message: object) =>
    fireEvent(screen.UNSAFE_getByType('WebView' as never), 'message', {
      nativeEvent: { data: JSON.stringify(message) },
    });
  return { ...outcome, say };
};

const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a captcha that does not answer fails after half a minute, once', () => {
  const { onError } = startCheck();
  pass(29);
  expect(onError).not.toHaveBeenCalled();
  // This reaches 89 seconds, well past the limit of 30, and would reveal a timer that was set
  // again after the failure.
  pass(60);
  expect(onError).toHaveBeenCalledTimes(1);
  expect(screen.toJSON()).toBeNull();
});

test('the member may take longer to solve the puzzle', () => {
  const { onToken, onError, say } = startCheck();
  say({ puzzle: true });
  // Four times the limit: the puzzle message must have stopped the timer.
  pass(120);
  say({ token: 'solved' });
  // No timer may be left to report a failure after the token.
  pass(60);
  expect(onToken).toHaveBeenCalledWith('solved');
  expect(onError).not.toHaveBeenCalled();
});
