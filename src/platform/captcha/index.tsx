/*
 * Runs one invisible captcha check at a time in a WebView that exists only while the check is
 * running. verify starts it, the page's messages move it on, and a token, an error or the time
 * limit ends it. Ending removes the WebView before the caller hears of the outcome, and a new
 * verify can follow.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WebViewMessageEvent } from 'react-native-webview';

import { captchaPage } from './captchaPage';
import type { CaptchaView } from './types';

interface PageMessage {
  /** The service wants the member to solve a puzzle. */
  puzzle?: true;
  token?: string;
  error?: string;
}

/** Milliseconds in which the service gives its token or shows its puzzle. The member may take any time to solve that. */
const ANSWER_TIME = 30_000;

export const Captcha: CaptchaView = ({ ref, siteKey, baseUrl, onToken, onError }) => {
  // The number rises with each verify and serves as the WebView's key, so calling verify during
  // check 1 drops its page and loads a fresh one as check 2. It is also a dependency of the timer,
  // which then starts over.
  const [check, setCheck] = useState({ number: 0, isRunning: false, hasPuzzle: false });

  const finish = () => setCheck(({ number }) => ({ number, isRunning: false, hasPuzzle: false }));

  const fail = (reason: string) => {
    finish();
    onError(new Error(reason));
  };

  // Without a dependency list the handle is renewed with each render, so verify uses the current
  // siteKey and onError.
  useImperativeHandle(ref, () => ({
    verify() {
      if (siteKey) setCheck(({ number }) => ({ number: number + 1, isRunning: true, hasPuzzle: false }));
      else onError(new Error('The captcha is not set up'));
    },
  }));

  // Reaches the latest onError without being a dependency, so a parent that passes new callbacks
  // doesn't restart the timer.
  const giveUp = useEffectEvent(() => fail('The captcha did not answer'));
  const { number, isRunning, hasPuzzle } = check;
  useEffect(() => {
    // Once the puzzle shows, the cleanup has cleared the timer and this return sets no other.
    if (!isRunning || hasPuzzle) return undefined;
    const timer = setTimeout(giveUp, ANSWER_TIME);
    return () => clearTimeout(timer);
  }, [number, isRunning, hasPuzzle]);

  if (!isRunning) return null;

  // Loaded only when a check is running, so the module isn't needed before the first verify.
  const { WebView } = require('react-native-webview') as typeof import('react-native-webview');

  const handleMessage = ({ nativeEvent }: WebViewMessageEvent) => {
    const message = JSON.parse(nativeEvent.data) as PageMessage;
    // The number stays the same, so the page lives on with its puzzle while its container grows
    // from one point to the full area of its parent.
    if (message.puzzle) setCheck((current) => ({ ...current, hasPuzzle: true }));
    else if (message.token) {
      finish();
      onToken(message.token);
    } else fail(message.error ?? 'The captcha failed');
  };

  return (
    <View style={hasPuzzle ? styles.puzzle : styles.hidden}>
      <WebView
        key={number}
        source={{ html: captchaPage(siteKey), baseUrl }}
        onMessage={handleMessage}
        onError={({ nativeEvent }) => fail(nativeEvent.description)}
        onRenderProcessGone={() => fail('The captcha page has ended')}
        onContentProcessDidTerminate={() => fail('The captcha page has ended')}
        style={styles.page}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  // A page without any size doesn't run.
  hidden: { position: 'absolute', width: 1, height: 1, opacity: 0 },
  puzzle: { position: 'absolute', inset: 0 },
  page: { backgroundColor: 'transparent' },
});
