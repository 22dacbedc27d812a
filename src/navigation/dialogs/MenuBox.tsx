import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Pressable } from '@/components/basics/Pressable';
import { Colors } from '@/foundation/theme/Colors';

interface Props<Item> {
  items: readonly Item[];
  /** The row's text. A badge beside it is no part of its name. */
  nameOf: (item: Item) => string;
  render: (item: Item) => ReactNode;
  onPressed: (item: Item, index: number) => void;
  hasLines?: boolean;
  style?: StyleProp<ViewStyle>;
  rowStyle?: StyleProp<ViewStyle>;
}

/** The white box of every small menu, a row for each entry. */
export const MenuBox = <Item,>({ items, nameOf, render, onPressed, hasLines, style, rowStyle }: Props<Item>) => (
  <View style={[styles.box, style]}>
    {items.map((item, index) => (
      <Pressable
        key={index}
        aria-label={nameOf(item)}
        onPress={() => onPressed(item, index)}
        style={[styles.row, rowStyle, hasLines && index > 0 && styles.line]}
      >
        {render(item)}
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  box: { borderRadius: 8, backgroundColor: Colors.white },
  row: { paddingHorizontal: 20, paddingVertical: 10 },
  line: { borderTopWidth: 1, borderTopColor: Colors.grey5 },
});
