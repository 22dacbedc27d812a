import { deviceEvents } from '../deviceDouble';
import type { HardwareBack } from './types';

export const hardwareBack: HardwareBack = {
  onPress(listener) {
    const entry = () => listener();
    deviceEvents.back.push(entry);
    return () => {
      deviceEvents.back.splice(deviceEvents.back.indexOf(entry), 1);
    };
  },
  // A page can't close the window that a person opened.
  exitApp: () => {},
};
