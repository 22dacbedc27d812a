/** Steps of the page state of the in-app web view. */
export const WebviewAction = {
  ReadyWebview: 'ReadyWebview',
  Reset: 'Reset',
  PushPage: 'PushPage',
  PopPage: 'PopPage',
  Initialize: 'Initialize',
  ActionBeforeReady: 'ActionBeforeReady',
} as const;
export type WebviewAction = (typeof WebviewAction)[keyof typeof WebviewAction];
