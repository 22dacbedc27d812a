/*
 * Plays an update in the browser from `device.update`: a download in timed steps, then a page
 * reload as the install.
 */
import { device } from '../deviceDouble';
import type { UpdateService } from './types';

const STEPS = 5;
const STEP_TIME = 100;

const restartApp = async () => location.reload();

export const updates: UpdateService = {
  async check() {
    const { update } = device;
    if (!update) return undefined;
    const packageSize = update.size ?? 0;
    return {
      isMandatory: update.mandatory ?? false,
      packageSize,
      async download(onProgress) {
        for (let step = 1; step <= STEPS; step++) {
          await new Promise((resolve) => setTimeout(resolve, STEP_TIME));
          if (update.fails) throw new Error('The update could not be downloaded');
          // With 1000 bytes the steps report 200, 400, 600, 800 and 1000; without a size, 0.2 up
          // to 1.
          onProgress(((packageSize || 1) * step) / STEPS);
        }
        return { install: restartApp };
      },
    };
  },
  restartApp,
};
