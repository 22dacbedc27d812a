/*
 * Lists the given rows in a bordered menu box, each drawn as an icon with its label. A tap first
 * reports the row with its index and then closes the menu.
 */
import { StyleSheet } from 'react-native';

import { Colors } from '@/foundation/theme/Colors';

import type { MenuRow, TabMenuProps } from './DialogContents';
import type { ClosableDialog } from './DialogOptions';
import { MenuBox } from './MenuBox';
import { MenuIcon } from './MenuIcon';

/**
 * Serves both as the visible label and as the accessible name, so the two can't differ.
 */
const nameOf = ({ invisibleTitle, title }: MenuRow) => invisibleTitle ?? title;

/** The tabs that don't fit into the bar, above its More button. */
export const MoreTabMenu = ({ menuItems, onItemPressed, closeDialog }: TabMenuProps & ClosableDialog) => (
  <MenuBox
    items={menuItems}
    style={styles.box}
    nameOf={nameOf}
    render={(item) => <MenuIcon item={item} label={nameOf(item)} />}
    onPressed={(item, index) => {
      onItemPressed({ item, index });
      closeDialog();
    }}
  />
);

const styles = StyleSheet.create({ box: { borderWidth: 1, borderColor: Colors.grey5 } });
