// Stands in until the navigation shell brings its two facades; then the imports change and this file goes.

export const AppDialog: Record<'hideLoading' | 'showDialogExpiredSession', () => void> & {
  showDialogBlockedSession: (message: string) => void;
} = { hideLoading() {}, showDialogExpiredSession() {}, showDialogBlockedSession() {} };

export const AppNavigator: {
  navigate: (name: string, params?: object, key?: string) => void;
  replaceAllStack: (name: string) => void;
  getCurrentRoute: () => { name: string } | undefined;
} = { navigate() {}, replaceAllStack() {}, getCurrentRoute: () => undefined };
