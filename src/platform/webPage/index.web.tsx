import { useEffect, useEffectEvent, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';

import { startVisit, unusedKeys } from './privateVisits';
import type { WebPageView } from './types';

/** What a page may do in its frame. It never leads the app itself to another page. */
const MAY = 'allow-scripts allow-forms allow-modals allow-popups allow-popups-to-escape-sandbox';

type PageWindow = Window & { ReactNativeWebView?: { postMessage: (text: string) => void } };

/** The window of the page, unless it has another origin than the app. */
const windowOf = (frame: HTMLIFrameElement | null): PageWindow | undefined => {
  try {
    const page = frame?.contentWindow;
    return page?.location.href ? page : undefined;
  } catch {
    return undefined;
  }
};

const hasFailed = (page: Window) => {
  const [navigation] = page.performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
  return !!navigation && navigation.responseStatus >= 400;
};

const forget = (keys: readonly string[]) => keys.forEach((key) => localStorage.removeItem(key));

/** Nobody may read a stranger's page, nor the one that says that nothing has come: asking again tells them apart. */
const canBeReached = (address: string) =>
  fetch(address, { method: 'HEAD', mode: 'no-cors' }).then(
    () => true,
    () => false,
  );

export const WebPage: WebPageView = ({
  ref,
  source,
  title,
  isHidden = false,
  isOurs = false,
  privateKeys,
  scriptFor,
  onMessage,
  onProgress,
  onLoad,
  onFail,
  style,
}) => {
  const frame = useRef<HTMLIFrameElement>(null);
  /** What the frame shows or is about to; nothing for another origin's page, whose address nobody may read. */
  const shown = useRef('');
  /** What the owner has asked for, until something has loaded. */
  const awaited = useRef('');
  const address = 'uri' in source ? source.uri : undefined;
  const text = 'html' in source ? source.html : undefined;
  // With its origin a page of this very origin could reach the whole app.
  const keepsOrigin = !!address && (isOurs || new URL(address, location.href).origin !== location.origin);

  const run = (script: string) => {
    const page = windowOf(frame.current);
    if (!page) return;
    const element = page.document.createElement('script');
    element.textContent = script;
    page.document.documentElement.append(element);
    element.remove();
  };
  useImperativeHandle(ref, () => ({ run }));

  useLayoutEffect(() => {
    if (!privateKeys) return undefined;
    forget(unusedKeys(privateKeys));
    const endVisit = startVisit(privateKeys);
    const forgetAll = () => forget(privateKeys);
    window.addEventListener('pagehide', forgetAll);
    return () => {
      endVisit();
      forget(unusedKeys(privateKeys));
      window.removeEventListener('pagehide', forgetAll);
    };
  }, [privateKeys]);

  const go = useEffectEvent((next: string) => {
    // The owner follows the page: what it names may be there already.
    if (!frame.current || shown.current === next) return;
    shown.current = next;
    awaited.current = next;
    frame.current.src = next;
    onProgress?.(0.1, next);
  });
  useEffect(() => {
    if (address) go(new URL(address, location.href).href);
  }, [address]);

  const hear = useEffectEvent(({ source: sender, data, origin }: MessageEvent<unknown>) => {
    if (sender && sender === frame.current?.contentWindow && typeof data === 'string') onMessage?.(data, origin);
  });
  useEffect(() => {
    const listener = (message: MessageEvent) => hear(message);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  const handleLoad = () => {
    const page = windowOf(frame.current);
    const there = page?.location.href ?? '';
    if (there === 'about:blank') return;
    if (!page && awaited.current) void canBeReached(awaited.current).then((isThere) => isThere || onFail?.());
    awaited.current = '';
    shown.current = there;
    onProgress?.(1, there || address || 'about:srcdoc');
    if (page && hasFailed(page)) {
      onFail?.();
      return;
    }
    if (page) {
      page.ReactNativeWebView = { postMessage: (message) => onMessage?.(message, page.location.origin) };
      const script = scriptFor?.(there);
      if (script) run(script);
    }
    onLoad?.();
  };

  return (
    <View style={style}>
      <iframe
        ref={frame}
        title={title}
        sandbox={keepsOrigin ? `${MAY} allow-same-origin` : MAY}
        srcDoc={text === undefined ? undefined : withScript(text, scriptFor?.('about:srcdoc'))}
        allow="autoplay; encrypted-media; fullscreen; payment; picture-in-picture"
        onLoad={handleLoad}
        style={{ ...FRAME, visibility: isHidden ? 'hidden' : undefined }}
      />
    </View>
  );
};

const BRIDGE = `<script>window.ReactNativeWebView = { postMessage: function (text) { parent.postMessage(text, '*'); } };</script>`;

/** Nobody can run a script in a page without an origin later on, so it comes along. */
const withScript = (text: string, script = '') =>
  `${BRIDGE}${text}<script>addEventListener('load', function () { ${script.replace(/<\/script/gi, '<\\/script')}\n});</script>`;

const FRAME = { display: 'block', width: '100%', height: '100%', border: 0 };
