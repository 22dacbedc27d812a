/*
 * Plays a sound through an HTML audio element.
 */
import { quietly } from '../listeners';
import type { LoadSound } from './types';

export const loadSound: LoadSound = (source) => {
  const audio = new Audio(String(source));
  return {
    play: () =>
      quietly(() => {
        audio.currentTime = 0;
        // Returned so that `quietly` also receives the promise, which rejects when autoplay is
        // blocked.
        return audio.play();
      }),
    setVolume(volume) {
      audio.volume = volume;
    },
    release() {
      audio.pause();
      audio.removeAttribute('src');
    },
  };
};
