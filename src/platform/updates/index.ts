/*
 * Finds, downloads and installs updates through expo-updates. A check gives a package or nothing,
 * its download gives an installer or nothing, and installing reloads the app.
 */
import { DevSettings } from 'react-native';

import type { UpdatePackage, UpdateService } from './types';

const sdk = () => require('expo-updates') as typeof import('expo-updates');

export const updates: UpdateService = {
  async check() {
    const { checkForUpdateAsync, isEnabled } = sdk();
    // The SDK's check rejects where updates are disabled, so this has to come first.
    if (!isEnabled) return undefined;
    const { isAvailable, manifest } = await checkForUpdateAsync();
    return isAvailable ? toPackage(manifest) : undefined;
  },

  async restartApp() {
    if (sdk().isEnabled) await sdk().reloadAsync();
    else DevSettings.reload();
  },
};

/** Whoever publishes a package may say in its app config's `extra.update` how large it is and whether it must go in. */
function toPackage(manifest: object): UpdatePackage {
  const extra = (manifest as { extra?: { expoClient?: { extra?: { update?: Partial<UpdatePackage> } } } }).extra;
  const { isMandatory = false, packageSize = 0 } = extra?.expoClient?.extra?.update ?? {};
  return {
    isMandatory,
    packageSize,
    async download(onProgress) {
      const { addUpdatesStateChangeListener, fetchUpdateAsync, reloadAsync } = sdk();
      // The SDK's progress runs from 0 to 1: half of 2000 bytes is reported as 1000, and with an
      // unknown size as 0.5.
      const subscription = addUpdatesStateChangeListener(({ context }) =>
        onProgress(context.downloadProgress * (packageSize || 1)),
      );
      try {
        const { isNew } = await fetchUpdateAsync();
        return isNew ? { install: () => reloadAsync() } : undefined;
      } finally {
        // Runs after a failed download too, so no listener is left behind.
        subscription.remove();
      }
    },
  };
}
