import type { ComponentType, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface WebPageHandle {
  /** Runs a script in the page that is shown. */
  run(script: string): void;
}

export interface WebPageProps {
  ref?: Ref<WebPageHandle>;
  /** An address, or the text of a page. Such a text has no origin: it reaches neither storage nor cookies. */
  source: { uri: string } | { html: string };
  /** Tells screen readers what the page is. */
  title: string;
  /** It loads, but nobody sees, reads or touches it yet. */
  isHidden?: boolean;
  /** A page of our own web site. Where the site shares the app's origin, as in the browser, only such a page may use it. */
  isOurs?: boolean;
  /** Keeps nothing of this visit. Page storage that the app shares, as in the browser, loses these keys and no others. */
  privateKeys?: readonly string[];
  userAgent?: string;
  /** Gives the script that runs in a page each time one has loaded; the text of a page has an address with "about:". */
  scriptFor?: (address: string) => string;
  /** What a page says with `ReactNativeWebView.postMessage`, and the origin that it says it from. */
  onMessage?: (text: string, origin: string) => void;
  /** From 0 to 1, with the address of the page that is loading. */
  onProgress?: (progress: number, address: string) => void;
  onLoad?: () => void;
  /** The page could not be loaded, or its process has ended. */
  onFail?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Web content inside the app. It can lead nowhere but to other pages in its own frame. */
export type WebPageView = ComponentType<WebPageProps>;
