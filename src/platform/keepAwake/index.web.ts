/*
 * Keeps the screen on with one wake lock, whose promise is shared by repeated activations until it
 * is given up.
 */
import { quietly } from '../listeners';
import type { KeepAwake } from './types';

let lock: Promise<WakeLockSentinel> | undefined;

export const keepAwake: KeepAwake = {
  activate: () =>
    quietly(() => {
      lock ??= navigator.wakeLock.request('screen');
      return lock;
    }),
  deactivate: () =>
    quietly(async () => {
      // Cleared before the wait, so an activation in the meantime requests a new lock.
      const held = lock;
      lock = undefined;
      await (await held)?.release();
    }),
};
