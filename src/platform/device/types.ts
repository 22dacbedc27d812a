export interface DeviceFacts {
  /** The browser counts as Android everywhere. */
  os: 'android' | 'ios';
  /** The whole screen in layout units, as it was when the app started. */
  screen: { width: number; height: number; scale: number; fontScale: number };
  /** An iPhone with a notch or an island. */
  hasNotch: boolean;
}
