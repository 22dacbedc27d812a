import type { View } from 'react-native';

export interface Nearness {
  /** Tells once when the view has come within this distance of the visible part of the screen. */
  watch(view: View, distance: number, onNear: () => void): () => void;
}
