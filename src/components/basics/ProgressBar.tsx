/*
 * Draws a labelled progress bar whose fill glides to each new width, while the value for screen
 * readers jumps there at once.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

import { Colors } from '@/foundation/theme/Colors';

interface Props {
  /** 0 is empty, 1 is full. */
  progress: number;
  'aria-label'?: string;
  containerStyle?: StyleProp<ViewStyle>;
  progressStyle?: StyleProp<ViewStyle>;
}

export const ProgressBar = ({ progress, containerStyle, progressStyle, 'aria-label': label }: Props) => {
  // NaN becomes 0 and the rest is held between 0 and 1 before rounding: 0.254 gives 25, and 3
  // gives 100.
  const percent = Math.round(Math.min(1, Math.max(0, progress || 0)) * 100);
  return (
    <View
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={percent}
      style={[styles.track, containerStyle]}
    >
      <Animated.View style={[styles.bar, { width: `${percent}%` }, progressStyle, GROWING]} />
    </View>
  );
};

/**
 * Last in the bar's style list, so `progressStyle` can recolour the bar but not replace the
 * transition. A change of any size takes 600 milliseconds.
 */
const GROWING = { transitionProperty: 'width', transitionDuration: 600, transitionTimingFunction: 'linear' } as const;

const styles = StyleSheet.create({
  track: { width: '100%', padding: 2.3, borderRadius: 20, backgroundColor: Colors.grey5 },
  bar: { height: 8, borderRadius: 20, backgroundColor: Colors.primary },
});
