import { StyleSheet } from 'react-native';

import { Colors } from '@/foundation/theme/Colors';

import type { TabMenuProps } from './DialogContents';
import type { ClosableDialog } from './DialogOptions';
import { MenuBox } from './MenuBox';
import { MenuIcon } from './MenuIcon';

/** What can be done with one of several people or things, beside where it was tapped. */
export const UserTabMenu = ({ menuItems, onItemPressed, closeDialog }: TabMenuProps & ClosableDialog) => (
  <MenuBox
    items={menuItems}
    hasLines
    style={styles.box}
    nameOf={({ title }) => title}
    render={(item) => <MenuIcon item={item} label={item.title} />}
    onPressed={(item, index) => {
      closeDialog();
      onItemPressed({ item, index });
    }}
  />
);

const styles = StyleSheet.create({ box: { width: 130, borderWidth: 1, borderColor: Colors.grey5 } });
