import { push } from '@/platform/push';

/** Milliseconds. */
const PATIENCE = 3000;

/** The address of this device for push messages; empty when the push service gives none in time. */
export const readPushToken = async (): Promise<string> => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const nothingInTime = new Promise<string>((resolve) => {
    timer = setTimeout(resolve, PATIENCE, '');
  });
  const token = await Promise.race([push.getToken().catch(() => ''), nothingInTime]);
  clearTimeout(timer);
  return token;
};
