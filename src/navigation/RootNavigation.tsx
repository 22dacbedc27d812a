/*
 * Mounts the navigation container with the root stack inside it, and starts the hooks that run for
 * as long as the app's frame is there. AppNavigator gets its container from here, so its calls do
 * nothing until this has mounted.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { StatusBar } from 'react-native';

import { AppNavigator } from './AppNavigator';
import { pageOf, swipeOf } from './FeatureStack';
import { OfflineGuard } from './outages/OfflineGuard';
import { ROOT_ROUTES } from './stacks';
import { restartUpright } from './startUp/restartUpright';
import { useFirstLaunch } from './useFirstLaunch';
import { useOutside } from './useOutside';
import { useSessionFlag } from './useSessionFlag';

const Stack = createNativeStackNavigator();

/** The frame of every screen, and the one place where whatever comes from outside is received. */
export const RootNavigation = () => {
  useOutside();
  useSessionFlag();
  useFirstLaunch();
  // Once per mount. A failed restart is swallowed, and void keeps the promise from being returned
  // to React as a cleanup.
  useEffect(() => void restartUpright().catch(() => undefined), []);
  // React may call the ref with null between renders; setRootNavigator then keeps the container it
  // has.
  return (
    <NavigationContainer
      ref={(container) => AppNavigator.setRootNavigator(container)}
      documentTitle={{ enabled: false }}
    >
      <StatusBar translucent backgroundColor="transparent" />
      <OfflineGuard>
        <Stack.Navigator screenOptions={{ headerShown: false, animation: 'fade' }}>
          {ROOT_ROUTES.map((route) => (
            <Stack.Screen key={route} name={route} getComponent={pageOf(route)} options={swipeOf(route)} />
          ))}
        </Stack.Navigator>
      </OfflineGuard>
    </NavigationContainer>
  );
};
