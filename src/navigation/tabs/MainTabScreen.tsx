/*
 * Builds the tab navigator from one list of rows, which also goes to MainTabBar, so the screens
 * and the bar offer the same sections. The navigator's state tells the bar which tab is open.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';

import { useAppSelector } from '@/store/hooks';
import { WevoSelector } from '@/store/selectors';

import { screenOf } from '../screenOf';
import { MainTabBar } from './MainTabBar';
import { tabRows } from './tabRows';

/**
 * Created once outside the component; a new navigator on each render would remount its screens.
 */
const Tab = createBottomTabNavigator();

/** The sections of the app. The system's back key never switches between them. */
export const MainTabScreen = () => {
  const rows = tabRows(useAppSelector(WevoSelector.isWevoAvailable));
  return (
    <Tab.Navigator
      backBehavior="none"
      screenOptions={{ headerShown: false }}
      tabBar={({ state }) => <MainTabBar rows={rows} openTab={state.routes[state.index]!.name} />}
    >
      {rows.map(({ field_field_screen_schema: tab }) => (
        <Tab.Screen key={tab} name={tab} getComponent={screenOf(tab)} />
      ))}
    </Tab.Navigator>
  );
};
