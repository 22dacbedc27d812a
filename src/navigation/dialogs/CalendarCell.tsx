/*
 * Draws one tappable calendar entry that reports taps through `onTapped` and keeps no state. The
 * caller decides whether it is chosen or disabled. The chosen mark sits on an inner View, so the
 * tap area fills the whole cell.
 */
import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/basics/Pressable';
import { Text } from '@/components/basics/Text';
import { Colors } from '@/foundation/theme/Colors';

/**
 * The width is an equal share of the row: 7 columns give about 14.29% each, 4 give 25%. `columns`
 * must be above zero.
 */
interface Props {
  text: string;
  /** How many cells stand beside each other. */
  columns: number;
  isChosen: boolean;
  disabled?: boolean;
  onTapped: () => void;
}

/** A day or a year of a calendar. */
export const CalendarCell = ({ text, columns, isChosen, disabled, onTapped }: Props) => (
  <Pressable
    aria-selected={isChosen}
    aria-pressed={isChosen}
    disabled={disabled}
    onPress={onTapped}
    style={[styles.cell, { width: `${100 / columns}%` }]}
  >
    <View style={[styles.mark, isChosen && styles.chosen]}>
      <Text style={[styles.text, disabled && styles.disabled, isChosen && styles.chosenText]}>{text}</Text>
    </View>
  </Pressable>
);

/**
 * The radius 19 is half of 38, so short text gets a circle and longer text a pill. `chosenText` is
 * applied last, so a chosen cell that is also disabled keeps white text.
 */
const styles = StyleSheet.create({
  cell: { height: 44, alignItems: 'center', justifyContent: 'center' },
  mark: {
    minWidth: 38,
    height: 38,
    paddingHorizontal: 8,
    borderRadius: 19,
    alignItems: 'center',
    justifyContent: 'center',
  },
  chosen: { backgroundColor: Colors.primary },
  text: { fontSize: 15, color: Colors.black1 },
  disabled: { color: Colors.grey1 },
  chosenText: { color: Colors.white },
});
