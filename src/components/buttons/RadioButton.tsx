/*
 * Draws one choice of a set as a ring, with a dot inside while `selected` is true, and an optional
 * title. It keeps no state: a tap calls `onTapped`, and the dot appears once the owner passes a
 * new `selected`.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { Colors } from '@/foundation/theme/Colors';

import { Pressable } from '../basics/Pressable';
import { Text } from '../basics/Text';

interface Props {
  title?: string;
  selected: boolean;
  onTapped?: () => void;
  size?: number;
  color?: string;
  containerStyle?: StyleProp<ViewStyle>;
  textTileStyle?: StyleProp<TextStyle>;
}

/**
 * Half the side as radius makes a circle. With the default size of 24 the dot is 24 / 1.6 = 15
 * wide, with a radius of 7.5.
 */
const round = (size: number) => ({ width: size, height: size, borderRadius: size / 2 });

export const RadioButton = ({
  title,
  selected,
  onTapped,
  size = 24,
  color = Colors.primary,
  containerStyle,
  textTileStyle,
}: Props) => (
  <Pressable
    role="radio"
    aria-checked={selected}
    activeOpacity={0.9}
    onPress={onTapped}
    style={[styles.row, containerStyle]}
  >
    <View style={[styles.ring, round(size), { borderColor: color }]}>
      {selected && <View style={[round(size / 1.6), { backgroundColor: color }]} />}
    </View>
    {title ? <Text style={[styles.title, textTileStyle]}>{title}</Text> : null}
  </Pressable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  ring: { margin: 4, borderWidth: 1, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, marginLeft: 4, fontSize: 12, color: Colors.grey4 },
});
