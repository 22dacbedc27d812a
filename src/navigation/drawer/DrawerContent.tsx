import { useDrawerStatus } from '@react-navigation/drawer';
import { useIsFocused } from '@react-navigation/native';
import { type RefObject, useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Colors } from '@/foundation/theme/Colors';
import { hardwareBack } from '@/platform/hardwareBack';
import { useModalFocus } from '@/platform/modalFocus';
import { outOfReach } from '@/platform/outOfReach';
import { useAppSelector } from '@/store/hooks';
import { AppSelector, AuthSelector } from '@/store/selectors';

import { AppNavigator } from '../AppNavigator';
import { MENU } from '../stacks';
import { DrawerFooter } from './DrawerFooter';
import { DrawerHeader } from './DrawerHeader';
import { DrawerHeaderGuest } from './DrawerHeaderGuest';
import { DrawerItem } from './DrawerItem';

/** What the drawer shows: who is signed in, the member's own pages, the pages about the app, and the way out. */
export const DrawerContent = () => {
  const frame = useRef<View>(null);
  const isOpen = useDrawerStatus() === 'open';
  // A page of the root may cover the whole drawer.
  const isInFront = useIsFocused() && isOpen;
  const isMember = !!useAppSelector(AuthSelector.getUserInfo)?.access_token;
  const hasLoggedIn = useAppSelector(AppSelector.getHasLoggedIn);
  const reach = outOfReach(!isOpen);
  return (
    <View ref={frame} tabIndex={-1} {...reach} style={[styles.frame, reach.style]}>
      {isInFront ? <InFront frame={frame} /> : null}
      <View style={styles.content}>
        {isMember ? <DrawerHeader isOpen={isOpen} /> : <DrawerHeaderGuest />}
        <ScrollView>
          {(hasLoggedIn ? MENU.member : []).map((entry) => (
            <DrawerItem key={entry} entry={entry} />
          ))}
          <View style={styles.separator} />
          {MENU.everyone.map((entry) => (
            <DrawerItem key={entry} entry={entry} />
          ))}
          <DrawerFooter />
        </ScrollView>
      </View>
    </View>
  );
};

/** While the drawer is in front it holds the focus, and the back key closes it. */
const InFront = ({ frame }: { frame: RefObject<View | null> }) => {
  useModalFocus(frame, { content: undefined, isInFront: true, onEscape: AppNavigator.closeDrawer });
  useEffect(
    () =>
      hardwareBack.onPress(() => {
        AppNavigator.closeDrawer();
        return true;
      }),
    [],
  );
  return null;
};

const styles = StyleSheet.create({
  // As high as the screen, so that the entries scroll.
  frame: { flex: 1 },
  content: { flex: 1, backgroundColor: Colors.white },
  separator: { height: 4, marginVertical: 8, backgroundColor: Colors.grey5 },
});
