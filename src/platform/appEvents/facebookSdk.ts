let isReady = false;

/** The SDK ends the app when it is used before its start. */
export function getFacebookSdk(): typeof import('react-native-fbsdk-next') | undefined {
  return isReady ? (require('react-native-fbsdk-next') as typeof import('react-native-fbsdk-next')) : undefined;
}

export function startFacebookSdk(appId: string): void {
  if (!appId) return;
  isReady = true;
  getFacebookSdk()?.Settings.initializeSDK();
}
