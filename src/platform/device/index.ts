/*
 * Works out the phone's facts once, as the module loads, so a later change of the screen doesn't
 * show here. Any system but iOS counts as Android.
 */
import { Dimensions, Platform } from 'react-native';

import type { DeviceFacts } from './types';

/** The shortest iPhone that has a notch. */
const NOTCHED_HEIGHT = 812;

const os = Platform.OS === 'ios' ? 'ios' : 'android';
const screen = Dimensions.get('screen');

export const device: DeviceFacts = {
  os,
  screen,
  hasNotch: os === 'ios' && !(Platform as { isPad?: boolean }).isPad && screen.height >= NOTCHED_HEIGHT,
};
