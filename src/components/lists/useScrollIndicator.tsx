/*
 * Turns the scroll position and two widths into a thumb that moves along a short track. The
 * listeners must be put on the scrolling view, as they bring in all the measurements; the
 * indicator is drawn from these and appears only once the content is wider than the view.
 */
import { useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';

import { Colors } from '@/foundation/theme/Colors';

/**
 * Shares of the visible width. At 300 the track is 100 wide and the thumb 35, which leaves 65 to
 * move in.
 */
const TRACK = 1 / 3;
const THUMB = 0.35 * TRACK;

/** A small indicator of one's own for what scrolls sideways: listeners for the scrolling view, and what stands under it. */
export const useScrollIndicator = () => {
  // A shared value, so scrolling moves the thumb without rendering the owner again; the widths are
  // state because a change in them has to draw the track anew.
  const offset = useSharedValue(0);
  const [visible, setVisible] = useState(0);
  const [content, setContent] = useState(0);
  return {
    listeners: {
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => offset.set(nativeEvent.contentOffset.x),
      onLayout: ({ nativeEvent }: { nativeEvent: { layout: { width: number } } }) =>
        setVisible(nativeEvent.layout.width),
      onContentSizeChange: (width: number) => setContent(width),
    },
    indicator: (
      <View style={styles.place}>
        {content > visible && visible > 0 ? <Indicator {...{ offset, visible, content }} /> : null}
      </View>
    ),
  };
};

const Indicator = ({ offset, visible, content }: { offset: SharedValue<number>; visible: number; content: number }) => {
  const moved = useAnimatedStyle(() => {
    // content - visible is above zero, since the hook draws this only for wider content. The
    // limits hold the thumb on its track when the view bounces past an end. With 900 of content,
    // 300 visible and an offset of 300, part is 0.5 and the thumb moves 32.5.
    const part = Math.min(Math.max(offset.get() / (content - visible), 0), 1);
    return { transform: [{ translateX: part * visible * (TRACK - THUMB) }] };
  });
  return (
    <View aria-hidden style={[styles.track, { width: visible * TRACK }]}>
      <Animated.View style={[styles.thumb, { width: visible * THUMB }, moved]} />
    </View>
  );
};

const styles = StyleSheet.create({
  place: { paddingTop: 15, alignItems: 'center' },
  track: { height: 4, borderRadius: 2, backgroundColor: Colors.grey13 },
  thumb: { height: 4, borderRadius: 2, backgroundColor: Colors.grey14 },
});
