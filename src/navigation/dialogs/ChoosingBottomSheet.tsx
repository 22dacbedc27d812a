/*
 * Shows the entries of `data` as scrolling rows and reports the one tapped. The marks live in the
 * caller's data, so the sheet itself holds no state.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { Text } from '@/components/basics/Text';
import { DeviceHelper } from '@/foundation/helpers/DeviceHelper';
import { Colors } from '@/foundation/theme/Colors';

import type { ChoosingProps } from './DialogContents';
import type { ClosableDialog } from './DialogOptions';
import { OPTION_TEXT_SIZE, OptionRow } from './OptionRow';

/** One of several entries; the chosen one has a tick. */
export const ChoosingBottomSheet = ({ data, onDone, closeDialog }: ChoosingProps & ClosableDialog) => {
  // Closes first, then reports. The entries are copied rather than changed: with A selected out of
  // A and B, tapping index 1 gives A `false` and B `true`, while `data` keeps its old marks.
  const choose = (index: number) => {
    closeDialog();
    const entries = data.map((entry, at) => ({ ...entry, selected: at === index }));
    onDone(entries[index]!, entries);
  };
  return (
    <ScrollView style={styles.list}>
      {data.map(({ name, selected }, index) => (
        <OptionRow key={index} isChosen={!!selected} isFirst={index === 0} onTapped={() => choose(index)}>
          <Text style={styles.name}>{name}</Text>
        </OptionRow>
      ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  list: { maxHeight: DeviceHelper.hp(75) },
  name: { flex: 1, fontSize: OPTION_TEXT_SIZE, color: Colors.grey4 },
});
