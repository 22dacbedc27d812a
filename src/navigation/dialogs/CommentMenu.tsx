/*
 * Fills a `MenuBox` with the titles of a comment's actions and passes a tap on to the caller. The
 * items stay opaque apart from `title`, so the caller gets back its own item with its index.
 */
import { StyleSheet } from 'react-native';

import { Text } from '@/components/basics/Text';
import { Colors } from '@/foundation/theme/Colors';
import { Fonts } from '@/foundation/theme/Fonts';

import type { CommentMenuProps } from './DialogContents';
import type { ClosableDialog } from './DialogOptions';
import { MenuBox } from './MenuBox';

/** What can be done with one comment. */
export const CommentMenu = ({ menuItems, onItemPressed, closeDialog }: CommentMenuProps & ClosableDialog) => (
  <MenuBox
    items={menuItems}
    hasLines
    style={styles.box}
    rowStyle={styles.row}
    nameOf={({ title }) => title}
    render={({ title }) => <Text style={styles.title}>{title}</Text>}
    onPressed={(menuItem, index) => {
      // The menu closes before the caller hears of the tap, so the action starts with the close
      // already asked for.
      closeDialog();
      onItemPressed({ menuItem, index });
    }}
  />
);

const styles = StyleSheet.create({
  box: { width: 100, borderRadius: 16, boxShadow: '0 2px 12px rgba(0, 0, 0, 0.2)' },
  row: { paddingHorizontal: 16 },
  title: { textAlign: 'right', fontFamily: Fonts.Urbanist_SemiBold, color: Colors.grey4 },
});
