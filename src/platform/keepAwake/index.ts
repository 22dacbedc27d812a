/*
 * Keeps the phone's screen on through expo-keep-awake, with both calls run through `quietly`.
 */
import { quietly } from '../listeners';
import type { KeepAwake } from './types';

const sdk = () => require('expo-keep-awake') as typeof import('expo-keep-awake');

export const keepAwake: KeepAwake = {
  activate: () => quietly(() => sdk().activateKeepAwakeAsync()),
  deactivate: () => quietly(() => sdk().deactivateKeepAwake()),
};
