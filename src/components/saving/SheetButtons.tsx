/*
 * Lays two buttons side by side, the outlined one first. Both have flex 1, so they share what the
 * gap leaves whatever their titles: a row 315 wide gives each (315 - 15) / 2 = 150.
 */
import { StyleSheet, View } from 'react-native';

import { ButtonSubmit } from '../buttons/ButtonSubmit';

interface Props {
  second: string;
  onSecond: () => void;
  main: string;
  onMain: () => void;
}

/** The two equal buttons at the foot of a sheet. */
export const SheetButtons = ({ second, onSecond, main, onMain }: Props) => (
  <View style={styles.row}>
    <ButtonSubmit title={second} outlet onTapped={onSecond} containerStyle={styles.button} />
    <ButtonSubmit title={main} onTapped={onMain} containerStyle={styles.button} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 15, paddingTop: 15 },
  button: { flex: 1 },
});
