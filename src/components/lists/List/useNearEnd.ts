import { useRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { type ListProps, NEAR_END } from './types';

type Listeners = Pick<ListProps<unknown>, 'onEndReached' | 'onScroll' | 'onLayout' | 'onContentSizeChange'>;

/**
 * Tells once for each length of the list that its end is near. A list that knows where its rows lie tells only when it
 * has drawn the last of them, and says nothing to somebody who got there faster.
 */
export const useNearEnd = (count: number, { onEndReached, onScroll, onLayout, onContentSizeChange }: Listeners) => {
  const told = useRef<number | undefined>(undefined);
  const seen = useRef({ offset: 0, visible: 0, whole: 0 });

  const see = (now: Partial<typeof seen.current>) => {
    Object.assign(seen.current, now);
    const { offset, visible, whole } = seen.current;
    // A covered list has no size, an empty one no end.
    if (visible === 0 || whole === 0 || count === 0) return;
    const isNear = whole - offset - visible < visible * NEAR_END;
    if (isNear && told.current !== count) onEndReached?.();
    told.current = isNear ? count : undefined;
  };

  return {
    onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => {
      see({ offset: event.nativeEvent.contentOffset.y });
      onScroll?.(event);
    },
    onLayout: (event: LayoutChangeEvent) => {
      see({ visible: event.nativeEvent.layout.height });
      onLayout?.(event);
    },
    onContentSizeChange: (width: number, height: number) => {
      see({ whole: height });
      onContentSizeChange?.(width, height);
    },
  };
};
