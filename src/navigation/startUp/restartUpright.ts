import { orientation } from '@/platform/orientation';
import { storage } from '@/platform/storage';
import { updates } from '@/platform/updates';

const KEY = 'restartedUpright';
/** Milliseconds within which a second start belongs to the same launch. */
const ONE_LAUNCH = 60_000;

/**
 * Every size is worked out at the start, so an app that was started lying on its side starts again, upright by now. A
 * screen that stays wider than tall isn't asked twice.
 */
export const restartUpright = async () => {
  if (!orientation.startedOnItsSide()) return;
  const last = Number(await storage.getItem(KEY));
  if (Date.now() - last < ONE_LAUNCH) return;
  await storage.setItem(KEY, String(Date.now()));
  await updates.restartApp();
};
