/*
 * Shows pages of the web site in a WebPage, under a cover until they have reported ready. The
 * `pageReducer` state holds the address, the history and the attempt, and a new attempt number
 * remounts the WebPage. Messages arrive in `hear`; a ready report starts a quiet period, after
 * which ReadyWebview lifts the cover. A failure or too long a wait marks the current attempt as
 * troubled and offers a retry. Hardware back presses use the same `goBack` as the ref, unless the
 * screen supplies its own handler.
 */
import { useIsFocused } from '@react-navigation/native';
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useReducer, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { WebviewAction } from '@/foundation/constants/WebviewAction';
import { WebviewMessageType } from '@/foundation/constants/WebviewMessageType';
import { DeviceHelper } from '@/foundation/helpers/DeviceHelper';
import { hasWebSiteOrigin } from '@/foundation/helpers/links';
import { PAGE_CREDENTIALS, WebviewHelper } from '@/foundation/helpers/WebviewHelper';
import { settings } from '@/foundation/settings';
import { Colors } from '@/foundation/theme/Colors';
import { AppNavigator } from '@/navigation/AppNavigator';
import { ROUTE_NAMES } from '@/navigation/routeNames';
import { hardwareBack } from '@/platform/hardwareBack';
import { WebPage } from '@/platform/webPage';
import type { WebPageHandle } from '@/platform/webPage/types';

import { PageTrouble } from '../states/PageTrouble';
import { PlaceHolderList } from '../states/PlaceHolderList';
import { type IWebviewMessage, readMessage } from './IWebviewMessage';
import { initialPages, pageReducer, type Target } from './pageState';
import { usePageScript } from './usePageScript';

export interface TAVWebviewRefType {
  navigateToPage(url: string): void;
  /** One step back. False when the screen should be left. */
  goBack(): boolean;
  /** Runs in the page that is shown, if that is one of the web site. */
  executeJSScript(script: string): void;
}

interface Props extends Target {
  ref?: Ref<TAVWebviewRefType>;
  /** Runs in each page of the web site when it has loaded, behind the script that says who uses the app. */
  additionalInjectedJavascript?: string;
  /** Takes the hardware back key over; true when the press is used up. */
  onAndroidBack?: () => boolean;
  /**
   * Gets each readable message from the site, ready reports included. What it throws is swallowed.
   */
  onMessageReceived?: (message: { webview: IWebviewMessage }) => void;
  /**
   * Called with false on mount, then whenever readiness changes.
   */
  onWebviewReadyChanged?: (isReady: boolean) => void;
}

/** Milliseconds that a page must have been quiet before it is shown. */
const SETTLING_TIME = 1800;
/** Milliseconds after which a person may want to do something else than wait. */
const PATIENCE = 20_000;

/**
 * Built on PAGE_CREDENTIALS, so a key added there is covered here too.
 */
const PRIVATE_KEYS = ['isWebView', ...PAGE_CREDENTIALS];

/** A page of the web site inside the app, signed in as the app is. */
export const TAVWebview = ({
  ref,
  initURL,
  customInitSource,
  additionalInjectedJavascript = '',
  onAndroidBack,
  onMessageReceived,
  onWebviewReadyChanged,
}: Props) => {
  const page = useRef<WebPageHandle>(null);
  const [pages, dispatch] = useReducer(pageReducer, { initURL, customInitSource }, initialPages);
  const [troubledAttempt, setTroubledAttempt] = useState<number>();
  const scriptFor = usePageScript(additionalInjectedJavascript);
  const { top } = useSafeAreaInsets();
  const { isReady, reports, source, stackPage, attempt } = pages;
  // Trouble belongs to one attempt, so a higher attempt number clears it without another state
  // update.
  const hasTrouble = troubledAttempt === attempt;

  const start = () => dispatch({ type: WebviewAction.Initialize, initURL, customInitSource });
  // Dispatching during render restarts before the old address is drawn. Initialize stores the new
  // `initURL`, so the next pass finds both equal and stops. A change of `customInitSource` alone
  // restarts nothing.
  if (initURL !== pages.initURL) start();

  useEffect(() => {
    if (reports === 0) return undefined;
    // Each further report cancels this timer: reports at 0 and 1000 ms show the page at 2800 ms.
    const timer = setTimeout(() => {
      dispatch({ type: WebviewAction.ReadyWebview });
      // A page that reports late, after the trouble cover came up, is still shown.
      setTroubledAttempt(undefined);
    }, SETTLING_TIME);
    return () => clearTimeout(timer);
  }, [reports, attempt]);

  // The preparing page and `initURL` share one attempt and neither is ready, so the 20 seconds
  // cover both together.
  useEffect(() => {
    if (isReady) return undefined;
    const timer = setTimeout(() => setTroubledAttempt(attempt), PATIENCE);
    return () => clearTimeout(timer);
  }, [isReady, attempt]);

  // An effect event reads the newest callback, so a parent passing a new function on each render
  // causes no repeated report.
  const tellReadiness = useEffectEvent(() => onWebviewReadyChanged?.(isReady));
  useEffect(() => tellReadiness(), [isReady]);

  const goBack = () => {
    if (hasTrouble) return false;
    // While the page is covered the press is used up: the person stays and the history is
    // untouched.
    if (!isReady) return true;
    // Popping keeps `isReady`, so the earlier page appears without the cover; Reset below brings
    // the cover back.
    if (stackPage.length > 1) dispatch({ type: WebviewAction.PopPage });
    else if (DeviceHelper.isIOS() && source !== initURL) dispatch({ type: WebviewAction.Reset });
    else return false;
    return true;
  };
  const navigateToPage = (url: string) => dispatch({ type: WebviewAction.PushPage, url });
  const executeJSScript = (script: string) => page.current?.run(WebviewHelper.onWebSiteOnly(script));
  // With no dependency list the handle is renewed on each render, so callers get a `goBack` that
  // sees the current pages.
  useImperativeHandle(ref, () => ({ navigateToPage, goBack, executeJSScript }));

  const pressBack = useEffectEvent(() => (onAndroidBack ?? goBack)());
  const isFocused = useIsFocused();
  // Listens only while focused, so a screen lower in the stack does not take the press.
  // `pressBack` reads the latest state without registering again.
  useEffect(() => (isFocused ? hardwareBack.onPress(() => pressBack()) : undefined), [isFocused]);

  const hear = (text: string, origin: string) => {
    const message = hasWebSiteOrigin(origin) ? readMessage(text) : undefined;
    if (!message) return;
    // Counted before the screen's callback runs, so an exception there cannot keep the page
    // covered.
    if (message.type === WebviewMessageType.WEBVIEW_READY) dispatch({ type: WebviewAction.ActionBeforeReady });
    if (message.type === WebviewMessageType.BACK_TO_HOME) AppNavigator.replaceStack(ROUTE_NAMES.MAIN_DRAWER);
    try {
      onMessageReceived?.({ webview: message });
    } catch {
      // A page may send what no screen can use; that ends this message alone.
    }
  };

  return (
    <View style={[styles.frame, { paddingTop: top }]}>
      <View style={styles.area}>
        <WebPage
          key={attempt}
          ref={page}
          title={settings.APP_NAME}
          source={{ uri: source }}
          isHidden={!isReady}
          isOurs
          privateKeys={PRIVATE_KEYS}
          userAgent={USER_AGENT}
          scriptFor={scriptFor}
          onMessage={hear}
          onProgress={(_progress, url) => {
            // Progress may name the same address repeatedly; the reducer returns the same state
            // for it, so the history gets no duplicates.
            if (!DeviceHelper.isIOS()) dispatch({ type: WebviewAction.PushPage, url, isFollowed: true });
          }}
          onFail={() => setTroubledAttempt(attempt)}
          style={styles.page}
        />
        {isReady && !hasTrouble ? null : (
          <View style={styles.cover}>
            {hasTrouble ? <PageTrouble onRetry={start} onBack={() => AppNavigator.goBack()} /> : <PlaceHolderList />}
          </View>
        )}
      </View>
    </View>
  );
};

/**
 * For the name "Tav" and version "1", iOS gives "IP_WW/Tav/1".
 */
const USER_AGENT = `${DeviceHelper.isIOS() ? 'IP' : 'AP'}_WW/${settings.APP_NAME}/${settings.VERSION_NAME}`;

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: Colors.primary },
  area: { flex: 1, backgroundColor: Colors.white },
  page: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: Colors.white },
});
