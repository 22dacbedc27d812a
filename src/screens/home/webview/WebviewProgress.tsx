/*
 * Draws a thin bar that grows from the left with the progress and folds away at 1. At 0.4 it fills
 * 40 percent of the width at full height; at 1 the height goes to 0.
 */
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { Colors } from '@/foundation/theme/Colors';

/** How far a page has loaded, from 0 to 1. The bar folds when the page is there. */
export const WebviewProgress = ({ progress }: { progress: number }) => (
  <Animated.View aria-hidden style={[styles.track, FOLD, { height: progress < 1 ? HEIGHT : 0 }]}>
    <View style={styles.clip}>
      <Animated.View style={[styles.bar, GROWTH, { transform: [{ scaleX: progress }] }]} />
    </View>
  </Animated.View>
);

const HEIGHT = 4;

/**
 * The fold waits 200 ms, longer than the 100 ms of the growth, so the bar is seen to fill before
 * it disappears.
 */
const FOLD = { transitionProperty: 'height', transitionDuration: 200, transitionDelay: 200 } as const;
const GROWTH = { transitionProperty: 'transform', transitionDuration: 100 } as const;

const styles = StyleSheet.create({
  track: { overflow: 'hidden', backgroundColor: Colors.grey10 },
  clip: { height: HEIGHT },
  bar: { height: HEIGHT, backgroundColor: Colors.primary, transformOrigin: 'left' },
});
