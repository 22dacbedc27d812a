import { quietly } from '../listeners';
import type { OrientationLock } from './types';

// Only some browsers can, and only in full screen.
type Lockable = ScreenOrientation & { lock?: (orientation: 'portrait' | 'landscape') => Promise<void> };

const lock = (to: 'portrait' | 'landscape') => quietly(() => (screen.orientation as Lockable).lock?.(to));

export const orientation: OrientationLock = {
  lockPortrait: () => lock('portrait'),
  lockLandscape: () => lock('landscape'),
  // A window has any shape it likes.
  startedOnItsSide: () => false,
};
