/*
 * Locks the screen through expo-screen-orientation. The module is loaded inside `quietly`, so a
 * failed load is swallowed just like a refused lock.
 */
import { device } from '../device';
import { quietly } from '../listeners';
import type { OrientationLock } from './types';

const sdk = () => require('expo-screen-orientation') as typeof import('expo-screen-orientation');

export const orientation: OrientationLock = {
  lockPortrait: () => quietly(() => sdk().lockAsync(sdk().OrientationLock.PORTRAIT_UP)),
  lockLandscape: () => quietly(() => sdk().lockAsync(sdk().OrientationLock.LANDSCAPE)),
  startedOnItsSide: () => device.screen.width > device.screen.height,
};
