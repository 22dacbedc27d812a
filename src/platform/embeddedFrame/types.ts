import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface EmbeddedFrameProps {
  /** An http(s) address. */
  address: string;
  /** Tells screen readers what the frame holds. */
  title: string;
  /** For a player of the video site: where its script is. */
  player?: { script: string };
  /** A player has started to play. */
  onPlay?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A part of somebody else's site inside a page: it keeps its own origin and can lead the app nowhere. */
export type EmbeddedFrameView = ComponentType<EmbeddedFrameProps>;
