import type { RefObject } from 'react';
import type { View } from 'react-native';

export interface ModalFocusOptions {
  /** Changes when the frame shows something else: the focus then starts anew in it. */
  content: unknown;
  /** Only the dialog in front holds the focus. */
  isInFront: boolean;
  /** The Escape key of a keyboard. */
  onEscape: () => void;
}

/** Takes the focus into a dialog, keeps it there, and gives it back to where it was when the dialog goes. */
export type UseModalFocus = (frame: RefObject<View | null>, options: ModalFocusOptions) => void;
