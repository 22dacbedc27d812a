/*
 * Shows the popup at the end of a game, with picture, title and message all chosen by `isWin`. It
 * spins into place once on mounting and has no button or timer, so the owner decides when it goes
 * away.
 */
import { ImageBackground, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

import { normalize } from '@/foundation/helpers/DeviceHelper';
import { Colors } from '@/foundation/theme/Colors';
import { Fonts } from '@/foundation/theme/Fonts';
import { Images } from '@/foundation/theme/Images';

import { Text } from '../basics/Text';

interface Props {
  /**
   * Must be final when the popup mounts: a later change swaps picture and texts without playing
   * the entrance again.
   */
  isWin: boolean;
  /** What was won. */
  result?: string;
  /**
   * Comes after the popup's own style, so it can override position and size, but before the
   * entrance, whose animation settings win.
   */
  customContainnerStyle?: StyleProp<ViewStyle>;
}

/** How a mini game ended. */
export const GameResult = ({ isWin, result, customContainnerStyle }: Props) => (
  <Animated.View role="alert" style={[styles.popup, customContainnerStyle, ENTRANCE]}>
    <ImageBackground
      source={isWin ? Images.GameWinPopup : Images.GameLosePopup}
      resizeMode="contain"
      imageStyle={styles.whole}
      style={styles.picture}
    >
      <Text style={styles.title}>{isWin ? 'Yummy!' : 'Oops!'}</Text>
      <Text style={styles.message}>{isWin ? `You have won ${result}.` : 'Better luck next time!'}</Text>
    </ImageBackground>
  </Animated.View>
);

/**
 * Only the start is given, so the animation ends in the view's own style: from nothing and half a
 * turn back to full size and upright in 400 ms.
 */
const ENTRANCE = {
  animationName: { from: { transform: [{ scale: 0 }, { rotate: '-180deg' }] } },
  animationDuration: 400,
  animationTimingFunction: 'ease-out',
} as const;

const styles = StyleSheet.create({
  popup: { position: 'absolute', bottom: '8%', alignSelf: 'center', width: '90%', height: '90%' },
  whole: { width: '100%', height: '100%' },
  picture: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingTop: normalize(40) },
  title: { fontFamily: Fonts.Urbanist_Bold, fontSize: normalize(18), color: Colors.primary },
  message: { marginTop: 5, fontSize: normalize(16), color: Colors.primary },
});
