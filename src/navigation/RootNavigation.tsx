import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { AppNavigator } from './AppNavigator';
import { FeatureStack } from './FeatureStack';
import { ROUTE_NAMES } from './routeNames';
import { screenOf } from './screens';

const Stack = createNativeStackNavigator();

export const RootNavigation = () => (
  <NavigationContainer ref={(container) => AppNavigator.setRootNavigator(container)} documentTitle={{ enabled: false }}>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name={ROUTE_NAMES.AUTHENTICATE_STACK} component={FeatureStack} />
      <Stack.Screen name={ROUTE_NAMES.MAIN_DRAWER} getComponent={screenOf(ROUTE_NAMES.MAIN_DRAWER)} />
    </Stack.Navigator>
  </NavigationContainer>
);
