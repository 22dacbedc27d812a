/*
 * Draws a checkbox with an optional title, where a tap on either calls the owner. The icon and the
 * state for screen readers both come from `isChecked`, so they change together once the owner
 * passes a new value.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { CheckEmpty } from '@/foundation/theme/icons/CheckEmpty';
import { Checked } from '@/foundation/theme/icons/Checked';

import { Pressable } from '../basics/Pressable';
import { Text } from '../basics/Text';

interface Props {
  isChecked: boolean;
  /**
   * Without one, or with an empty one, only the icon is drawn.
   */
  title?: string;
  size?: number;
  onTapped?: () => void;
  /**
   * Styles the row inside; `touchableWrapperStyle` styles the area around it that takes the tap.
   */
  containerStyle?: StyleProp<ViewStyle>;
  titleTextStyle?: StyleProp<TextStyle>;
  touchableWrapperStyle?: StyleProp<ViewStyle>;
}

/** Shows what its owner says; a tap changes nothing by itself. */
export const CheckBox = ({
  isChecked,
  title,
  size = 18,
  onTapped,
  containerStyle,
  titleTextStyle,
  touchableWrapperStyle,
}: Props) => {
  const Icon = isChecked ? Checked : CheckEmpty;
  return (
    <Pressable role="checkbox" aria-checked={isChecked} onPress={onTapped} style={touchableWrapperStyle}>
      <View style={[styles.row, containerStyle]}>
        <Icon width={size} height={size} />
        {title ? <Text style={[styles.title, titleTextStyle]}>{title}</Text> : null}
      </View>
    </Pressable>
  );
};

/**
 * `flexShrink` lets a long title wrap beside the icon instead of running out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingRight: 20 },
  title: { marginLeft: 10, fontSize: 14, flexShrink: 1 },
});
