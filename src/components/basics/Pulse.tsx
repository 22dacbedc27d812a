import type { ViewProps } from 'react-native';
import Animated from 'react-native-reanimated';

/** A block that breathes while its content is on the way. */
export const Pulse = ({ style, ...rest }: ViewProps) => <Animated.View aria-hidden {...rest} style={[style, BREATH]} />;

const BREATH = {
  animationName: { from: { opacity: 1 }, to: { opacity: 0.4 } },
  animationDuration: 900,
  animationIterationCount: 'infinite',
  animationDirection: 'alternate',
} as const;
