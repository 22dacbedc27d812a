/*
 * Seeks in a detached video element, draws the frame on a canvas and gives it as a JPEG data
 * address.
 */
import type { GetVideoFrame } from './types';

/** Behind the very first picture, which is often black or not there yet. */
const MOMENT = 0.05;

export const getVideoFrame: GetVideoFrame = async (address) => {
  const video = document.createElement('video');
  const happens = (event: string) =>
    new Promise((resolve, reject) => {
      video.addEventListener(event, resolve, { once: true });
      video.addEventListener('error', () => reject(new Error('The video cannot be read')), { once: true });
    });
  try {
    video.muted = true;
    // Without this, a video from another origin would taint the canvas and `toDataURL` would
    // throw.
    video.crossOrigin = 'anonymous';
    video.preload = 'auto';
    // Listening starts before the source is set, so neither event can be missed.
    const isSought = happens('seeked');
    video.src = address;
    video.currentTime = MOMENT;
    await isSought;
    const canvas = document.createElement('canvas');
    canvas.width = video.videoWidth;
    canvas.height = video.videoHeight;
    canvas.getContext('2d')!.drawImage(video, 0, 0);
    return { uri: canvas.toDataURL('image/jpeg', 0.8), width: canvas.width, height: canvas.height };
  } finally {
    // Ends the loading.
    video.removeAttribute('src');
    video.load();
  }
};
