/*
 * Puts a label beside a `SettingButton` and turns its bare tap into the value wanted. The text is
 * hidden from screen readers because the switch already carries it as its `aria-label`.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { Colors } from '@/foundation/theme/Colors';
import { Fonts } from '@/foundation/theme/Fonts';

import { Text } from '../basics/Text';
import { SettingButton } from './SettingButton';

interface Props {
  value: boolean;
  label: string;
  labelStyle?: StyleProp<TextStyle>;
  disabled?: boolean;
  /**
   * Gets the opposite of `value`. The switch moves once the owner passes that back.
   */
  onToggle: (isOn: boolean) => void;
}

/** A switch with its label beside it. */
export const Toggle = ({ value, label, labelStyle, disabled, onToggle }: Props) => (
  <View style={styles.row}>
    <SettingButton aria-label={label} isEnable={value} isDisable={disabled} handleTapped={() => onToggle(!value)} />
    <Text aria-hidden style={[styles.label, labelStyle]}>
      {label}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { marginLeft: 10, fontFamily: Fonts.Urbanist_Medium, fontSize: 16, color: Colors.grey4 },
});
