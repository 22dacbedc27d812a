import type { DeviceFacts } from './types';

// The page's own width: on a wide desk `public/index.html` frames it as a phone.
const { width } = document.body.getBoundingClientRect();

export const device: DeviceFacts = {
  os: 'android',
  screen: { width, height: window.innerHeight, scale: window.devicePixelRatio, fontScale: 1 },
  hasNotch: false,
};
