import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { AppNavigator } from './AppNavigator';
import { pageOf, swipeOf } from './FeatureStack';
import { ROOT_ROUTES } from './stacks';

const Stack = createNativeStackNavigator();

export const RootNavigation = () => (
  <NavigationContainer ref={(container) => AppNavigator.setRootNavigator(container)} documentTitle={{ enabled: false }}>
    <Stack.Navigator screenOptions={{ headerShown: false, animation: 'fade' }}>
      {ROOT_ROUTES.map((route) => (
        <Stack.Screen key={route} name={route} getComponent={pageOf(route)} options={swipeOf(route)} />
      ))}
    </Stack.Navigator>
  </NavigationContainer>
);
