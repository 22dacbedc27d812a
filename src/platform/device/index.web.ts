import type { DeviceFacts } from './types';

/** Height to width of the phone that a desk-wide window is taken for. */
const PHONE_SHAPE = 16 / 9;

const width = Math.min(window.innerWidth, Math.round(window.innerHeight / PHONE_SHAPE));
const isDeskWide = window.innerWidth > window.innerHeight;

export const device: DeviceFacts = {
  os: 'android',
  screen: {
    width: isDeskWide ? width : window.innerWidth,
    height: window.innerHeight,
    scale: window.devicePixelRatio,
    fontScale: 1,
  },
  hasNotch: false,
};
