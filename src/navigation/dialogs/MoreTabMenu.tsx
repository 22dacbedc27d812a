import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Colors } from '@/foundation/theme/Colors';

import type { DialogContents, MenuRow } from './DialogContents';
import type { ClosableDialog } from './DialogOptions';
import { MenuBox } from './MenuBox';
import { MenuIcon } from './MenuIcon';

const nameOf = ({ invisibleTitle, title }: MenuRow) => invisibleTitle ?? title;

/** The tabs that don't fit into the bar, above its More button. */
export const MoreTabMenu = ({
  menuItems,
  modalPosition,
  onItemPressed,
  closeDialog,
}: DialogContents['MoreTabMenu'] & ClosableDialog) => {
  const insets = useSafeAreaInsets();
  return (
    <MenuBox
      items={menuItems}
      style={[styles.box, { marginBottom: modalPosition.bottom - insets.bottom, marginRight: modalPosition.right }]}
      nameOf={nameOf}
      render={(item) => <MenuIcon item={item} label={nameOf(item)} />}
      onPressed={(item, index) => {
        onItemPressed({ item, index });
        closeDialog();
      }}
    />
  );
};

const styles = StyleSheet.create({
  box: { width: 152, alignSelf: 'flex-end', borderWidth: 1, borderColor: Colors.grey5 },
});
