/*
 * Asks for permissions and brings the answers of Android and iOS to the same four words. Android
 * gets one request for all that it knows, while iOS goes through `requestOnIos` for each
 * permission.
 */
import { Linking, PermissionsAndroid, Platform, type Permission as AndroidPermission } from 'react-native';

import type { Permission, Permissions, PermissionStatus } from './types';

const ANDROID: Record<Permission, AndroidPermission> = {
  mediaImages: 'android.permission.READ_MEDIA_IMAGES',
  mediaVideo: 'android.permission.READ_MEDIA_VIDEO',
  camera: 'android.permission.CAMERA',
  microphone: 'android.permission.RECORD_AUDIO',
};

/** Android 13 split the storage permission into one for each kind of media. */
const MEDIA_PERMISSIONS_SINCE = 33;

const ANSWERS = { granted: 'granted', denied: 'denied', never_ask_again: 'blocked' } as const;

export const permissions: Permissions = {
  async request(wanted) {
    if (Platform.OS !== 'android') return Promise.all(wanted.map(requestOnIos));
    // Older Android versions don't know the media permissions, so these are left out of the
    // request. On API level 32, `mediaImages` and `camera` ask for the camera alone and, if
    // granted, give `unavailable` and `granted`.
    const known = wanted.filter(
      (permission) => !permission.startsWith('media') || Number(Platform.Version) >= MEDIA_PERMISSIONS_SINCE,
    );
    const answers = await PermissionsAndroid.requestMultiple(known.map((permission) => ANDROID[permission]));
    // Goes over `wanted` and not `known`, so the answers keep the order and number of the
    // permissions asked for.
    return wanted.map((permission) =>
      known.includes(permission) ? ANSWERS[answers[ANDROID[permission]]] : 'unavailable',
    );
  },

  openSettings: () => Linking.openSettings(),
};

async function requestOnIos(permission: Permission): Promise<PermissionStatus> {
  // The system's gallery picker shows the app only what the member picks.
  if (permission === 'mediaImages' || permission === 'mediaVideo') return 'unavailable';
  const { Camera } = require('expo-camera') as typeof import('expo-camera');
  const { granted, canAskAgain } =
    permission === 'camera'
      ? await Camera.requestCameraPermissionsAsync()
      : await Camera.requestMicrophonePermissionsAsync();
  if (granted) return 'granted';
  // Once the system won't show its prompt again, only the settings can help.
  return canAskAgain ? 'denied' : 'blocked';
}
