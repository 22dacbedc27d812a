/*
 * Draws the floating tab bar and, when some sections don't fit, a More button that opens the
 * others in a menu. useArrangement splits the rows by device and open tab, and both a press in the
 * bar and a choice in the menu go to the function from useOpenTab. The bar also reports the space
 * it takes up to the store, since it lies over the screens and takes no room in their layout.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Pressable } from '@/components/basics/Pressable';
import { TabBarIcon } from '@/components/headers/TabBarIcon';
import { Colors } from '@/foundation/theme/Colors';
import { Images } from '@/foundation/theme/Images';
import { actions } from '@/store/actions';
import { useAction, useAppSelector } from '@/store/hooks';
import { AuthSelector, NotificaionSelector } from '@/store/selectors';

import { AppDialog } from '../AppDialog';
import { MenuIcon } from '../dialogs/MenuIcon';
import { ROUTE_NAMES } from '../routeNames';
import type { TabRow } from './tabRows';
import { useArrangement } from './useArrangement';
import { useOpenTab } from './useOpenTab';

const HEIGHT = 65;
const EDGE = 12;
/** What screens keep free between their last line and the bar. */
const AIR = 15;

interface Props {
  rows: readonly TabRow[];
  openTab: string;
}

/** Floats over the sections. What doesn't fit in waits behind More. */
export const MainTabBar = ({ rows, openTab }: Props) => {
  // With room for four on a phone, Shop stands last at first. Opening Events from the menu puts it
  // in Shop's place and moves Shop to the end of the hidden rows.
  const { visible, hidden } = useArrangement(rows, openTab);
  const open = useOpenTab();
  const isMember = !!useAppSelector(AuthSelector.getUserInfo)?.access_token;
  const unread = useAppSelector(NotificaionSelector.getTotalUnreadNotification);
  const { updateMaintabSafeBottomSpace } = useAction(actions);

  // An inset of 0 also falls back to EDGE, so the bar keeps its distance on screens without a safe
  // area at the bottom.
  const bottom = useSafeAreaInsets().bottom || EDGE;
  // An inset of 34 gives 65 + 34 + 15 = 114; without an inset it is 65 + 12 + 15 = 92.
  const space = HEIGHT + bottom + AIR;
  useEffect(() => {
    updateMaintabSafeBottomSpace(space);
  }, [space, updateMaintabSafeBottomSpace]);

  // Used for the dot on More: unread notifications are marked there only while their own tab is
  // hidden behind it.
  const isNotifications = (row: TabRow) => row.field_field_screen_schema === ROUTE_NAMES.TAB_NOTIFICATIONS;
  // The menu's bottom offset lies 7 above the top edge of the bar: 84 against 12 + 65 = 77 without
  // an inset.
  const openMore = () =>
    AppDialog.showMoreTabMenuDialog(hidden, { bottom: space - 8, right: EDGE }, ({ item }) => open(item));

  return (
    <View role="tablist" style={[styles.bar, { bottom }]}>
      {visible.map((row) => {
        const tab = row.field_field_screen_schema;
        return (
          <Pressable
            key={tab}
            role="tab"
            aria-label={row.title}
            aria-selected={tab === openTab}
            onPress={() => open(row)}
            style={styles.tab}
          >
            <MenuIcon item={row} label={row.title} focused={tab === openTab} directtion="vertical" />
          </Pressable>
        );
      })}
      {hidden.length > 0 ? (
        <Pressable aria-label="More" onPress={openMore} style={styles.tab}>
          <TabBarIcon
            source={Images.menu_more}
            label="More"
            badgeCount={isMember && unread > 0 && hidden.some(isNotifications) ? 'dotOnly' : 0}
          />
        </Pressable>
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: EDGE,
    right: EDGE,
    height: HEIGHT,
    flexDirection: 'row',
    borderRadius: HEIGHT / 2,
    paddingHorizontal: 12,
    backgroundColor: Colors.white,
    boxShadow: '0 2px 12px rgba(0, 0, 0, 0.16)',
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
