/*
 * Throws a fixed number of paper pieces across the screen, each on its own random path. The paths
 * are rolled once when the component mounts and then run as keyframe animations, with no timers or
 * state updates. To throw again, mount the component anew, for example with another `key`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { cubicBezier } from 'react-native-reanimated';

import { DeviceHelper } from '@/foundation/helpers/DeviceHelper';
import { Colors } from '@/foundation/theme/Colors';

/**
 * Read once when the module loads, so the paths keep these measures afterwards.
 */
const { width, height } = DeviceHelper.dimensions;
/**
 * Each piece is an animated view of its own, so a higher number costs more to draw.
 */
const PIECES = 100;
const PAPERS = [Colors.primary, Colors.green1, Colors.brandHighlight, Colors.yellow2, Colors.blue2];
const THROW = cubicBezier(0.1, 0.8, 0.4, 1);

/** One piece flies up from the corner, then sinks past the bottom edge while it turns. */
const piece = (index: number) => {
  // With a width of 400 and a roll of 0.5, `x` is 220. The factor 1.1 lets some pieces leave by
  // the right edge.
  const x = Math.random() * width * 1.1;
  // Counted downwards from the top: with a height of 800 and a roll of 0.5 it is 200.
  const peak = Math.random() * height * 0.5;
  // Between -720 and 720 degrees, that is up to two full turns either way.
  const turn = `${Math.round(Math.random() * 1440 - 720)}deg`;
  // With `x` 220, `peak` 200 and a height of 800, the piece is 176 across and 200 down at 30%,
  // still unturned, and ends 220 across and 820 down. Colours go round by index: piece 7 takes the
  // paper at index 2.
  return {
    backgroundColor: PAPERS[index % PAPERS.length],
    animationName: {
      '0%': { transform: [{ translateX: 0 }, { translateY: 0 }, { rotate: '0deg' }] },
      '30%': { transform: [{ translateX: x * 0.8 }, { translateY: peak }, { rotate: '0deg' }] },
      '100%': { transform: [{ translateX: x }, { translateY: height + 20 }, { rotate: turn }] },
    },
    animationDuration: 2500 + Math.random() * 1500,
    animationTimingFunction: THROW,
    animationFillMode: 'forwards' as const,
  };
};

/** A burst of confetti from the upper left corner. */
export const GameConfetti = ({ zIndexNumber }: { zIndexNumber?: number }) => {
  // The initializer keeps the random values out of later renders; rolling them in the render
  // itself would give every piece a new path each time the parent updates.
  const [pieces] = useState(() => Array.from({ length: PIECES }, (_, index) => piece(index)));
  return (
    <View aria-hidden style={[styles.layer, { zIndex: zIndexNumber }]}>
      {pieces.map((flight, index) => (
        <Animated.View key={index} style={[styles.piece, flight]} />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  piece: { position: 'absolute', left: -10, top: 0, width: 8, height: 12 },
});
