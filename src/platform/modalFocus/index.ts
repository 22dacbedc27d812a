import { useEffect } from 'react';
import { AccessibilityInfo, Keyboard } from 'react-native';

import type { UseModalFocus } from './types';

/** The phone keeps its reader out of what is hidden from it, so the way in is all that is left to do. */
export const useModalFocus: UseModalFocus = (frame, { content, isInFront }) => {
  useEffect(() => {
    if (!isInFront) return;
    Keyboard.dismiss();
    if (frame.current) AccessibilityInfo.sendAccessibilityEvent(frame.current, 'focus');
  }, [frame, content, isInFront]);
};
