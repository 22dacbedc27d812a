import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { Colors } from '@/foundation/theme/Colors';

interface Props {
  /** One dot for each entry. */
  data?: readonly unknown[];
  /** Where the carousel stands: the position of a slide, or between two. */
  animValue: SharedValue<number>;
}

const SIZE = 7;

/** The dots of a carousel; the fill slides from dot to dot as the carousel moves. */
export const Pagination = ({ data = [], animValue }: Props) => (
  <View aria-hidden style={styles.row}>
    {data.map((_, index) => (
      <PaginationDot key={index} index={index} length={data.length} animValue={animValue} />
    ))}
  </View>
);

const PaginationDot = ({
  index,
  length,
  animValue,
}: {
  index: number;
  length: number;
  animValue: SharedValue<number>;
}) => {
  const filled = useAnimatedStyle(() => {
    const progress = animValue.get();
    // The first dot follows the last one when the carousel goes round.
    const distance = progress - (index === 0 && progress > length - 1 ? length : index);
    return { transform: [{ translateX: Math.min(Math.max(distance, -1), 1) * SIZE }] };
  });
  return (
    <View style={styles.dot}>
      <Animated.View style={[styles.fill, filled]} />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  dot: {
    width: SIZE,
    height: SIZE,
    marginHorizontal: 4,
    borderRadius: SIZE / 2,
    overflow: 'hidden',
    backgroundColor: Colors.grey17,
  },
  fill: { width: SIZE, height: SIZE, borderRadius: SIZE / 2, backgroundColor: Colors.primary },
});
