/*
 * Shows web content in a native WebView and passes its messages, progress, loads and failures on
 * to the owner. Scripts enter through one `run`, which serves the owner's ref, the script for a
 * loaded page and the cleanup after a private visit. Open private pages share a list of keys, so
 * closing one removes just those that no other still uses.
 */
import { useEffectEvent, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import type { WebView } from 'react-native-webview';

import { startVisit, unusedKeys } from './privateVisits';
import type { WebPageView } from './types';

export const WebPage: WebPageView = ({
  ref,
  source,
  title,
  isHidden = false,
  privateKeys,
  userAgent,
  scriptFor,
  onMessage,
  onProgress,
  onLoad,
  onFail,
  style,
}) => {
  const page = useRef<WebView>(null);
  // The newline keeps a script that ends in a line comment from swallowing the closing `true`, the
  // final value that react-native-webview recommends.
  const run = (script: string) => page.current?.injectJavaScript(`${script}\n;true;`);
  useImperativeHandle(ref, () => ({ run }));

  // Private browsing forgets cookies, but Android keeps the page storage.
  const [origin] = useState('uri' in source ? originOf(source.uri) : '');
  const forget = useEffectEvent((keys: readonly string[]) => {
    if (keys.length > 0) run(forgetScript(origin, keys));
  });
  // A layout effect, because its cleanup runs on unmount while the page's ref is still set; the
  // cleanup of `useEffect` would come too late to inject anything.
  useLayoutEffect(() => {
    if (!privateKeys) return undefined;
    const endVisit = startVisit(privateKeys);
    return () => {
      // Has to come first: while the visit is listed, its own keys count as used and none would be
      // removed.
      endVisit();
      forget(unusedKeys(privateKeys));
    };
  }, [privateKeys]);

  const { WebView: Page } = require('react-native-webview') as typeof import('react-native-webview');
  return (
    <Page
      ref={page}
      source={source}
      accessibilityLabel={title}
      aria-hidden={isHidden}
      importantForAccessibility={isHidden ? 'no-hide-descendants' : 'auto'}
      userAgent={userAgent}
      incognito={!!privateKeys}
      sharedCookiesEnabled
      thirdPartyCookiesEnabled
      domStorageEnabled
      mixedContentMode="compatibility"
      contentInsetAdjustmentBehavior="never"
      allowsFullscreenVideo
      // With more windows than one, a page that opens another would open it out of sight.
      setSupportMultipleWindows={false}
      javaScriptCanOpenWindowsAutomatically
      // The owner says in its own words what has failed.
      renderError={() => <View />}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data, originOf(nativeEvent.url))}
      onLoadProgress={({ nativeEvent }) => onProgress?.(nativeEvent.progress, nativeEvent.url)}
      onLoad={({ nativeEvent }) => {
        const script = scriptFor?.(nativeEvent.url);
        if (script) run(script);
        onLoad?.();
      }}
      onError={onFail}
      onHttpError={onFail}
      onRenderProcessGone={onFail}
      onContentProcessDidTerminate={onFail}
      style={[style, isHidden && { opacity: 0 }]}
    />
  );
};

/**
 * Cuts before the first '/', '?' or '#' after the scheme, so 'Host:81/a?b' there becomes
 * 'host:81'. Without http or https it gives 'null', as browsers write an opaque origin.
 */
const originOf = (address: string) => /^https?:\/\/[^/?#]+/i.exec(address)?.[0].toLowerCase() ?? 'null';

/** Strangers keep what they have stored under the same names. */
const forgetScript = (origin: string, keys: readonly string[]) => `
if (location.origin === ${JSON.stringify(origin)}) {
  ${JSON.stringify(keys)}.forEach(function (key) { localStorage.removeItem(key); });
}`;
