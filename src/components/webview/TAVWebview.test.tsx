import { runInNewContext } from 'node:vm';

import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { settings } from '@/foundation/settings';
import { createStore } from '@/store/createStore';

import { TAVWebview } from './TAVWebview';

/**
 * Jest lifts the mock factories above the imports and lets them use outer variables whose names
 * begin with `mock`.
 */
const mockRun = jest.fn();

jest.mock('react-native-webview', () => {
  const { useImperativeHandle, createElement } = jest.requireActual('react');
  const WebView = ({ ref, ...rest }: any) => {
    useImperativeHandle(ref, () => ({ injectJavaScript: mockRun }));
    return createElement('WebView', rest);
  };
  return { WebView };
});
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));
jest.mock('@/foundation/settings', () => ({
  settings: { WEB_DOMAIN: 'https://tav.example/', APP_NAME: 'Tav', VERSION_NAME: '1' },
}));

/**
 * Encoded twice because `readMessage` parses twice.
 */
const READY = JSON.stringify(JSON.stringify({ webview: { type: 'WEBVIEW_READY' } }));

test('on a phone, pages of the site alone get scripts and are heard, and forget the member at the end', () => {
  jest.useFakeTimers();
  const onMessageReceived = jest.fn();
  const onWebviewReadyChanged = jest.fn();
  render(
    <SafeAreaInsetsContext value={{ top: 0, bottom: 0, left: 0, right: 0 }}>
      <Provider store={createStore()}>
        <TAVWebview initURL={`${settings.WEB_DOMAIN}cart`} {...{ onMessageReceived, onWebviewReadyChanged }} />
      </Provider>
    </SafeAreaInsetsContext>,
  );
  const view = () => screen.UNSAFE_getByType('WebView' as never);
  const load = (url: string) => fireEvent(view(), 'load', { nativeEvent: { url } });
  const say = (url: string) => fireEvent(view(), 'message', { nativeEvent: { data: READY, url } });

  // The query contains the site's address, so a check that merely searched the text for it would
  // fail here.
  load('https://pay.example/?back=https://tav.example/');
  say('https://pay.example');
  act(() => jest.advanceTimersByTime(5000));
  expect(mockRun).not.toHaveBeenCalled();
  expect(onMessageReceived).not.toHaveBeenCalled();

  load('https://tav.example/cart');
  expect(mockRun).toHaveBeenCalledTimes(1);
  // Two reports: the time counts from the second.
  for (const url of ['https://tav.example', 'https://tav.example/cart?lang=en']) {
    say(url);
    act(() => jest.advanceTimersByTime(1000));
  }
  // Only 1000 ms have passed since the second report, though 2000 since the first; 800 more
  // complete the 1800.
  expect(onWebviewReadyChanged.mock.calls).toEqual([[false]]);
  act(() => jest.advanceTimersByTime(800));
  expect(onWebviewReadyChanged.mock.calls).toEqual([[false], [true]]);

  screen.unmount();
  const leave = (origin: string) => {
    const removeItem = jest.fn();
    // The script checks `location.origin` itself, so the same text must do nothing on a foreign
    // origin.
    runInNewContext(mockRun.mock.lastCall[0], { location: { origin }, localStorage: { removeItem } });
    return removeItem.mock.calls.flat();
  };
  expect(leave('https://tav.example')).toContain('access_token');
  expect(leave('https://pay.example')).toEqual([]);
  jest.useRealTimers();
});
