/*
 * Reads the screen once when the module loads and derives scale factors, percentages and a device
 * class from it; the platform also decides on rounding and on which store opens.
 */
import { device } from '@/platform/device';
import { links } from '@/platform/links';

import { settings } from '../settings';

const DESIGN = { width: 375, height: 667 };

const dimensions = device.screen;
const factors = { width: dimensions.width / DESIGN.width, height: dimensions.height / DESIGN.height };

const isIOS = () => device.os === 'ios';
const isAndroid = () => device.os === 'android';

/** Which device this is, and sizes of the design turned into sizes for it. */
export const DeviceHelper = {
  isIOS,
  isAndroid,
  dimensions,
  /** An iPhone without a notch. */
  isDeviceIOS: () => isIOS() && !device.hasNotch,

  // Scales by the chosen side, rounds to a physical pixel, then to a whole number, and takes 2 off
  // everywhere but on iOS. On a screen 450 wide with scale 2, 10 becomes 12 on iOS and 10
  // elsewhere.
  normalize(size: number, basis: 'width' | 'height' = 'width') {
    const scaled = size * (factors[basis] ?? factors.width);
    const onPixel = Math.round(scaled * dimensions.scale) / dimensions.scale;
    return Math.round(onPixel) - (isIOS() ? 0 : 2);
  },

  wp: (percent: number) => (dimensions.width * percent) / 100,
  hp: (percent: number) => (dimensions.height * percent) / 100,

  deviceType(): 'mobile' | 'tablet' | 'desktop' {
    // Both limits belong to the smaller class: 550 is still a mobile, 1200 still a tablet.
    if (dimensions.width <= 550) return 'mobile';
    return dimensions.width <= 1200 ? 'tablet' : 'desktop';
  },

  openStore() {
    void links.open(isIOS() ? settings.IOS_APP_STORE_URL : settings.ANDROID_APP_STORE_URL).catch(() => undefined);
  },
};

export const { normalize } = DeviceHelper;
