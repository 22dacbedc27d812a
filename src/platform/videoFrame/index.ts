/*
 * Takes the picture with expo-video-thumbnails, at time 0.
 */
import { getThumbnailAsync } from 'expo-video-thumbnails';

import type { GetVideoFrame } from './types';

export const getVideoFrame: GetVideoFrame = (address) => getThumbnailAsync(address, { time: 0 });
