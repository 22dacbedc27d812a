/*
 * Draws a track with a bar in it, whose width and spoken value come from the same rounded
 * percentage, so they agree.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Colors } from '@/foundation/theme/Colors';

interface Props {
  /** 0 is empty, 1 is full. */
  progress: number;
  containerStyle?: StyleProp<ViewStyle>;
  progressStyle?: StyleProp<ViewStyle>;
}

export const ProgressBar = ({ progress, containerStyle, progressStyle }: Props) => {
  // `|| 0` turns NaN into 0 before the clamp, which would let it through. So 0.376 gives 38, 1.4
  // gives 100 and -0.2 gives 0.
  const percent = Math.round(Math.min(1, Math.max(0, progress || 0)) * 100);
  return (
    <View
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={percent}
      style={[styles.track, containerStyle]}
    >
      <View style={[styles.bar, { width: `${percent}%` }, progressStyle]} />
    </View>
  );
};

const styles = StyleSheet.create({
  track: { width: '100%', padding: 2.3, borderRadius: 20, backgroundColor: Colors.grey5 },
  bar: { height: 8, borderRadius: 20, backgroundColor: Colors.primary },
});
