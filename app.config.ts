// The files below are TypeScript too.
import 'tsx/cjs';

import { readFileSync } from 'node:fs';
import { parseEnv } from 'node:util';
import type { ExpoConfig } from 'expo/config';

import { version } from './package.json';
import { faces } from './scripts/faces';
import { settingsFile } from './scripts/settingsFile';
import { withComponentName } from './scripts/withComponentName';
import { Colors } from './src/foundation/theme/Colors';

const settings: Record<string, string | undefined> = {
  ...parseEnv(readFileSync(settingsFile(), 'utf8')),
  VERSION_NAME: version,
};

const plugins: ExpoConfig['plugins'] = [
  [
    'expo-font',
    {
      android: {
        fonts: faces.map(({ face, file, weight }) => ({
          fontFamily: face,
          fontDefinitions: [{ path: file, weight }],
        })),
      },
      ios: { fonts: faces.map(({ file }) => file) },
    },
  ],
  '@react-native-firebase/app',
  '@react-native-firebase/messaging',
  '@react-native-google-signin/google-signin',
  ['react-native-appsflyer', {}],
  ['expo-notifications', { icon: './src/assets/app/notification.png', color: Colors.primary }],
  // As the app's first screen looks. Android shows only what lies within a circle 192 wide.
  ['expo-splash-screen', { image: './src/assets/app/splash.png', imageWidth: 196, backgroundColor: Colors.primary }],
  'expo-secure-store',
  ['expo-local-authentication', { faceIDPermission: 'Sign in to $(PRODUCT_NAME) with your face.' }],
  ['expo-camera', { cameraPermission: 'Scan codes and show yourself in live events.' }],
  ['expo-image-picker', { photosPermission: 'Add photos to your recipes, articles and discussions.' }],
  'expo-screen-orientation',
  'expo-video',
  'expo-audio',
  'expo-apple-authentication',
  withComponentName as unknown as string,
];
// This one refuses to build without its values; the service rests when they are missing.
if (settings.FB_APP_ID && settings.FB_CLIENT_TOKEN) {
  const { FB_APP_ID: appID, FB_CLIENT_TOKEN: clientToken, APP_NAME: displayName } = settings;
  plugins.push(['react-native-fbsdk-next', { appID, clientToken, displayName, scheme: `fb${appID}` }]);
}

const config: ExpoConfig = {
  name: settings.APP_NAME || 'Tav',
  slug: 'tav',
  version,
  scheme: 'tav',
  orientation: 'portrait',
  icon: './src/assets/app/icon.png',
  platforms: ['android', 'ios', 'web'],
  userInterfaceStyle: 'light',
  experiments: { reactCompiler: true },
  extra: { settings },
  // The app itself asks for newer packages of its code. They fit the version that they were published for.
  runtimeVersion: version,
  updates: settings.UPDATES_URL ? { url: settings.UPDATES_URL, checkAutomatically: 'NEVER' } : { enabled: false },
  android: {
    package: 'com.tav.app',
    googleServicesFile: settings.GOOGLE_SERVICES_FILE,
    // The system refuses for good what isn't named here, and the gallery would never open.
    permissions: ['android.permission.READ_MEDIA_IMAGES', 'android.permission.READ_MEDIA_VIDEO'],
    adaptiveIcon: {
      foregroundImage: './src/assets/app/adaptive_icon.png',
      monochromeImage: './src/assets/app/adaptive_icon_plain.png',
      backgroundColor: Colors.primary,
    },
  },
  ios: { bundleIdentifier: 'com.tav.app' },
  web: { bundler: 'metro', output: 'single' },
  plugins,
};

export default config;
