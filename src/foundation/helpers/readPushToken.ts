import { push } from '@/platform/push';

/** Milliseconds. */
const PATIENCE = 3000;

/** The address of this device for push messages; empty when the push service gives none in time. */
export const readPushToken = (): Promise<string> =>
  Promise.race([
    push.getToken().catch(() => ''),
    new Promise<string>((resolve) => {
      setTimeout(resolve, PATIENCE, '');
    }),
  ]);
