/*
 * Covers its parent with a pressable area and centres a slightly transparent play icon in it. The
 * area is positioned absolutely, so the parent's box sets how much can be tapped.
 */
import { StyleSheet, View } from 'react-native';

import { ImageSvgs } from '@/foundation/theme/ImageSvgs';

import { Pressable } from '../basics/Pressable';

interface Props {
  /**
   * Sizes the icon, not the area to tap. Callers may pass undefined on, which gives 50.
   */
  size?: number;
  onPress: () => void;
}

/** Lies over the whole video: a tap anywhere starts it. */
export const PlayButton = ({ size = 50, onPress }: Props) => (
  <Pressable aria-label="Play" onPress={onPress} style={styles.area}>
    <View style={styles.icon}>
      <ImageSvgs.IconPlay width={size} height={size} />
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  icon: { opacity: 0.8 },
});
