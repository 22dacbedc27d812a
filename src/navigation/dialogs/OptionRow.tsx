import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';

import { Pressable } from '@/components/basics/Pressable';
import { normalize } from '@/foundation/helpers/DeviceHelper';
import { Colors } from '@/foundation/theme/Colors';
import { ImageSvgs } from '@/foundation/theme/ImageSvgs';

/** Larger on larger screens, but not twice as large on a tablet. */
export const OPTION_TEXT_SIZE = Math.min(normalize(15), 18);

interface Props {
  isChosen: boolean;
  /** The first row has no line above it. */
  isFirst: boolean;
  /** Without it the row shows in its own way that it is chosen. */
  hasTick?: boolean;
  onTapped: () => void;
}

/** One of the entries that a sheet lets a person pick from. */
export const OptionRow = ({ isChosen, isFirst, hasTick = true, onTapped, children }: PropsWithChildren<Props>) => (
  <Pressable
    // Phones tell a chosen button by the first of these, browsers by the second.
    aria-selected={isChosen}
    aria-pressed={isChosen}
    onPress={onTapped}
    style={[styles.row, isFirst ? null : hasTick ? styles.line : styles.thinLine]}
  >
    {children}
    {hasTick && isChosen ? <ImageSvgs.CheckBlue /> : null}
  </Pressable>
);

const styles = StyleSheet.create({
  row: { minHeight: 50, flexDirection: 'row', alignItems: 'center', marginHorizontal: 17, paddingVertical: 15 },
  line: { borderTopWidth: 2, borderTopColor: Colors.grey5 },
  thinLine: { borderTopWidth: 1, borderTopColor: Colors.grey5 },
});
