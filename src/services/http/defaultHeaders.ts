import { device } from '@/platform/device';

import type { Headers } from './send';

export type ClientName = 'IndentifyApi' | 'CmsApi' | 'EcomApi' | 'ForumApi';

/** What every request of a client carries, as it stands when the request is sent. */
export const defaultHeaders: Record<ClientName, Headers> = { IndentifyApi: {}, CmsApi: {}, EcomApi: {}, ForumApi: {} };

export const plainHeaders = (): Headers => ({
  Accept: 'application/json',
  'Content-Type': 'application/json',
  Platform: device.os,
});

export const appHeaders = (): Headers => ({
  ...plainHeaders(),
  'Accept-Language': 'en-EN',
  'User-Agent': device.os === 'ios' ? 'IOS_APP' : 'ANDROID_APP',
});
