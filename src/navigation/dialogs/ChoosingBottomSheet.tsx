import { ScrollView, StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/Pressable';
import { Text } from '@/components/Text';
import { Colors } from '@/foundation/theme/Colors';
import { ImageSvgs } from '@/foundation/theme/ImageSvgs';

import type { ChoosingProps } from './DialogContents';
import type { ClosableDialog } from './DialogOptions';

/** One of several entries; the chosen one has a tick. */
export const ChoosingBottomSheet = ({ data, onDone, closeDialog }: ChoosingProps & ClosableDialog) => {
  const choose = (chosen: (typeof data)[number]) => {
    closeDialog();
    const entries = data.map((entry) => ({ ...entry, selected: entry === chosen }));
    onDone(entries[data.indexOf(chosen)]!, entries);
  };
  return (
    <ScrollView role="radiogroup">
      {data.map((entry, index) => (
        <View key={entry.name} style={index > 0 ? styles.line : null}>
          <Pressable role="radio" aria-checked={!!entry.selected} onPress={() => choose(entry)} style={styles.row}>
            <Text style={styles.name}>{entry.name}</Text>
            {entry.selected ? <ImageSvgs.CheckBlue /> : null}
          </Pressable>
        </View>
      ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  line: { borderTopWidth: 1, borderTopColor: Colors.grey5 },
  row: { minHeight: 50, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: 15 },
  name: { fontSize: 15, color: Colors.grey4 },
});
