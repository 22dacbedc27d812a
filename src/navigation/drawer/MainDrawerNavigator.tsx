/*
 * Builds the drawer navigator around the main stack and the pages of the menu. The routes come
 * from the same MENU lists as the rows in DrawerContent, and from the same login flag, so a row
 * and its page appear and go together. Pages are given through getComponent, so each is looked up
 * only when it is needed. Going back from a menu page leads to the main stack.
 */
import { createDrawerNavigator } from '@react-navigation/drawer';
import { StyleSheet } from 'react-native';

import { DeviceHelper } from '@/foundation/helpers/DeviceHelper';
import { Colors } from '@/foundation/theme/Colors';
import { useAppSelector } from '@/store/hooks';
import { AppSelector } from '@/store/selectors';

import { pageOf } from '../FeatureStack';
import { ROUTE_NAMES } from '../routeNames';
import { MENU } from '../stacks';
import { DrawerContent } from './DrawerContent';
import { useGuestCart } from './useGuestCart';
import { whileFocused } from './whileFocused';

/**
 * Made once, outside the component: a navigator made at each render would be a new component type,
 * and all its screens would lose their state.
 */
const Drawer = createDrawerNavigator();

/** The frame of the app once the splash screen has let a person in. */
export const MainDrawerNavigator = () => {
  // When this turns false, the member's routes leave the navigator together with their screens;
  // the main stack and the pages for everyone stay.
  const hasLoggedIn = useAppSelector(AppSelector.getHasLoggedIn);
  useGuestCart();
  return (
    <Drawer.Navigator
      initialRouteName={ROUTE_NAMES.MAIN_STACK}
      backBehavior="initialRoute"
      drawerContent={() => <DrawerContent />}
      screenOptions={{
        headerShown: false,
        drawerType: 'front',
        swipeEnabled: false,
        drawerStyle: styles.drawer,
      }}
    >
      <Drawer.Screen name={ROUTE_NAMES.MAIN_STACK} getComponent={pageOf(ROUTE_NAMES.MAIN_STACK)} />
      {(hasLoggedIn ? MENU.member : []).map((entry) => (
        <Drawer.Screen
          key={entry}
          name={entry}
          getComponent={pageOf(entry)}
          layout={FRESH_ON_EACH_VISIT.includes(entry) ? whileFocused : undefined}
          listeners={({ navigation }) => ({
            // The next visit starts afresh, without what an earlier one was opened with.
            blur: () =>
              entry === ROUTE_NAMES.MY_REWARD_STACK &&
              navigation.setParams({ screen: ROUTE_NAMES.MY_REWARDS, params: undefined }),
          })}
        />
      ))}
      {MENU.everyone.map((entry) => (
        <Drawer.Screen key={entry} name={entry} getComponent={pageOf(entry)} />
      ))}
    </Drawer.Navigator>
  );
};

/**
 * These screens unmount when they lose the focus. That alone does not clear a route's params, so
 * the reward stack also has them set back in its blur listener. The list is read only while
 * rendering, so it may stand below the component.
 */
const FRESH_ON_EACH_VISIT: readonly string[] = [ROUTE_NAMES.MY_ORDER, ROUTE_NAMES.MY_REWARD_STACK];

/**
 * The width is worked out once, when the module loads, and is never more than 400.
 */
const styles = StyleSheet.create({
  drawer: {
    width: Math.min(400, DeviceHelper.wp(85)),
    borderTopRightRadius: 0,
    borderBottomRightRadius: 0,
    backgroundColor: Colors.white,
  },
});
