import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { featureStack } from './FeatureStack';
import { ROUTE_NAMES } from './routeNames';
import { screenOf } from './screens';

const Stack = createNativeStackNavigator();

export const RootNavigation = () => (
  <NavigationContainer documentTitle={{ enabled: false }}>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen
        name={ROUTE_NAMES.AUTHENTICATE_STACK}
        getComponent={() => featureStack(ROUTE_NAMES.AUTHENTICATE_STACK)}
      />
      <Stack.Screen name={ROUTE_NAMES.MAIN_DRAWER} getComponent={screenOf(ROUTE_NAMES.MAIN_DRAWER)} />
    </Stack.Navigator>
  </NavigationContainer>
);
