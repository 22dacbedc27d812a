import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { Pressable } from '@/components/Pressable';
import { Colors } from '@/foundation/theme/Colors';
import { ImageSvgs } from '@/foundation/theme/ImageSvgs';

interface Props {
  isChosen: boolean;
  /** The first row has no line above it. */
  isFirst: boolean;
  hasTick?: boolean;
  onTapped: () => void;
  style?: StyleProp<ViewStyle>;
}

/** One of the entries that a sheet lets a person pick from. */
export const OptionRow = ({
  isChosen,
  isFirst,
  hasTick = true,
  onTapped,
  style,
  children,
}: PropsWithChildren<Props>) => (
  <Pressable
    // Phones tell a chosen button by the first of these, browsers by the second.
    aria-selected={isChosen}
    aria-pressed={isChosen}
    onPress={onTapped}
    style={[styles.row, isFirst ? null : styles.line, style]}
  >
    {children}
    {hasTick && isChosen ? <ImageSvgs.CheckBlue /> : null}
  </Pressable>
);

const styles = StyleSheet.create({
  row: { minHeight: 50, flexDirection: 'row', alignItems: 'center', marginHorizontal: 17, paddingVertical: 15 },
  line: { borderTopWidth: 2, borderTopColor: Colors.grey5 },
});
