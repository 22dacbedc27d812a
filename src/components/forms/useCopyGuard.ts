import { useRef } from 'react';
import { Keyboard, type TextInputProps } from 'react-native';

import { clipboard } from '@/platform/clipboard';

/** Moving into a field by keyboard selects its text by itself. */
const SELECTED_BY_FOCUS = 100;

const emptyClipboard = () => void clipboard.setText('').catch(() => undefined);

/** The properties of a field whose text can't be selected, copied or replaced from the clipboard. */
export const useCopyGuard = ({ onPressIn, onFocus, onBlur, onSelectionChange }: TextInputProps): TextInputProps => {
  const focusedAt = useRef(0);
  return {
    contextMenuHidden: true,
    onPressIn(event) {
      emptyClipboard();
      onPressIn?.(event);
    },
    onFocus(event) {
      focusedAt.current = Date.now();
      emptyClipboard();
      onFocus?.(event);
    },
    onBlur(event) {
      emptyClipboard();
      onBlur?.(event);
    },
    onSelectionChange(event) {
      const { start, end } = event.nativeEvent.selection;
      if (start !== end && Date.now() - focusedAt.current > SELECTED_BY_FOCUS) Keyboard.dismiss();
      onSelectionChange?.(event);
    },
  };
};
