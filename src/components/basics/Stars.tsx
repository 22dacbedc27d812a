/*
 * Draws one row of outlined stars and lays a filled row over it, cut off at the rating. Both rows
 * share one path, built once at load, so they cover each other exactly.
 */
import { StyleSheet, View } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import { Colors } from '@/foundation/theme/Colors';

interface Props {
  value: number;
  size?: number;
  color?: string;
}

const RANGE = 5;
/** Between two stars, in hundredths of a star. */
const STEP = 125;

/**
 * Ten corners, 36 degrees apart from the top, lie in turn 46 and 21 from the centre, which makes
 * five points.
 */
const star = (left: number) => {
  const corners = Array.from({ length: 10 }, (_, corner) => {
    const [angle, radius] = [(corner * Math.PI) / 5, corner % 2 ? 21 : 46];
    return `${(left + 50 + radius * Math.sin(angle)).toFixed(1)} ${(52 - radius * Math.cos(angle)).toFixed(1)}`;
  });
  return `M${corners.join('L')}Z`;
};
const STARS = Array.from({ length: RANGE }, (_, index) => star(index * STEP)).join('');
/**
 * The last star has no gap after it: 5 * 125 - 25 = 600.
 */
const WIDTH = RANGE * STEP - 25;

/** A rating that can only be read; half a star counts. */
export const Stars = ({ value, size = 12, color = Colors.green1 }: Props) => {
  const width = (size * WIDTH) / 100;
  // Skips the gaps, so that a fraction falls inside a star: 3.5 gives 3 * 125 + 50 = 425. At size
  // 12 the row is 72 wide and 51 of it are filled.
  const full = Math.floor(value) * STEP + (value % 1) * 100;
  return (
    <View role="img" aria-label={`${value} out of ${RANGE} stars`} style={{ width, height: size }}>
      <Row {...{ width, size }} stroke={color} />
      <View style={[styles.full, { width: (width * full) / WIDTH }]}>
        <Row {...{ width, size }} fill={color} stroke={color} />
      </View>
    </View>
  );
};

/**
 * `paint` comes after `fill="none"`, so a row is filled only if it is given a fill.
 */
const Row = ({ width, size, ...paint }: { width: number; size: number; fill?: string; stroke: string }) => (
  <Svg width={width} height={size} viewBox={`0 0 ${WIDTH} 100`}>
    <Path d={STARS} fill="none" strokeWidth={8} strokeLinejoin="round" {...paint} />
  </Svg>
);

/**
 * `right` is cleared so that the width decides where the filled row is cut.
 */
const styles = StyleSheet.create({ full: { ...StyleSheet.absoluteFill, right: undefined, overflow: 'hidden' } });
