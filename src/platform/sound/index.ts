/*
 * Plays a sound through expo-audio; each load makes its own player.
 */
import { quietly } from '../listeners';
import type { LoadSound } from './types';

export const loadSound: LoadSound = (source) => {
  const { createAudioPlayer } = require('expo-audio') as typeof import('expo-audio');
  const player = createAudioPlayer(source);
  return {
    play: () =>
      quietly(async () => {
        // Rewinds first, since a player that has finished stays at its end.
        await player.seekTo(0);
        player.play();
      }),
    setVolume(volume) {
      player.volume = volume;
    },
    release: () => player.remove(),
  };
};
