/*
 * Draws a track and a knob whose colours and place follow from `isEnable`, and lets Reanimated run
 * the change between the two looks as a transition. A tap is passed on without a value, so the
 * owner works out the new one.
 */
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';

import { Colors } from '@/foundation/theme/Colors';

import { Pressable } from '../basics/Pressable';

interface Props {
  isEnable: boolean;
  handleTapped?: () => void;
  /** Takes no taps: the row around it does. */
  isDisable?: boolean;
  'aria-label'?: string;
}

/**
 * In milliseconds, shared by track and knob so that both finish together.
 */
const TIME = 300;

/** The switch of the settings. Only a new `isEnable` moves it. */
export const SettingButton = ({ isEnable, handleTapped, isDisable = false, 'aria-label': label }: Props) => (
  <Pressable
    role="switch"
    aria-label={label}
    aria-checked={isEnable}
    disabled={isDisable}
    onPress={() => handleTapped?.()}
    style={isDisable && styles.untouched}
  >
    <Animated.View
      style={[
        styles.track,
        { backgroundColor: isEnable ? Colors.blue1 : Colors.grey5 },
        { transitionProperty: 'backgroundColor', transitionDuration: TIME },
      ]}
    >
      <Animated.View
        style={[
          styles.knob,
          { backgroundColor: isEnable ? Colors.primary : Colors.whitegrey },
          { transform: [{ translateX: isEnable ? 24 : 2 }] },
          { transitionProperty: ['backgroundColor', 'transform'], transitionDuration: TIME },
        ]}
      />
    </Animated.View>
  </Pressable>
);

/**
 * The knob keeps the same gap at both ends: 2 at the left, and 48 - 24 - 22 = 2 at the right.
 * Another width of track or knob needs another `translateX`.
 */
const styles = StyleSheet.create({
  untouched: { pointerEvents: 'none' },
  track: { width: 48, height: 25, borderRadius: 12.5, justifyContent: 'center' },
  knob: { width: 22, height: 22, borderRadius: 11 },
});
