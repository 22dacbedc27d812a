/*
 * Draws the played and total time over a thin bar. The bar is a full-width strip scaled by the
 * played share, and a transition smooths the steps between updates.
 */
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { Colors } from '@/foundation/theme/Colors';

import { Text } from '../basics/Text';
import { playTime } from './playTime';

interface Props {
  /** Both in seconds. */
  currentTime: number;
  duration: number;
}

/**
 * At 4 of 20 seconds the share is 5 / 20 = 0.25; at 19.5 it would be 1.025 and is capped at 1. A
 * duration of 0 gives an empty bar instead of a division by zero.
 */
export const VideoProgress = ({ currentTime, duration }: Props) => {
  // A second ahead: the bar arrives there when the next time is told.
  const share = duration > 0 ? Math.min(1, (currentTime + 1) / duration) : 0;
  return (
    <View style={styles.bar}>
      <View style={styles.times}>
        <Text style={styles.time}>{playTime(currentTime)}</Text>
        <Text style={styles.time}>{playTime(duration)}</Text>
      </View>
      <View style={styles.track}>
        <Animated.View style={[styles.fill, MOTION, { transform: [{ scaleX: share }] }]} />
      </View>
    </View>
  );
};

/**
 * In milliseconds, longer than the half second between VideoPlayback's updates, so the bar is
 * still moving when the next one arrives.
 */
const MOTION = {
  transitionProperty: 'transform',
  transitionDuration: 600,
  transitionTimingFunction: 'linear',
} as const;

/**
 * The fill grows from the left because of its transformOrigin; scaling would otherwise spread from
 * the middle. Without pointer events, a tap on the bar goes to the pause area around it.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    bottom: 10,
    width: '93%',
    alignSelf: 'center',
    padding: 8,
    borderRadius: 8,
    backgroundColor: Colors.grey15,
    pointerEvents: 'none',
  },
  times: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 4 },
  time: { fontSize: 12, color: Colors.white },
  track: { height: 3, backgroundColor: Colors.white, overflow: 'hidden' },
  fill: { height: 3, backgroundColor: Colors.green1, transformOrigin: 'left' },
});
