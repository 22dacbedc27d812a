import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { ROUTE_NAMES } from './routeNames';
import { screenOf } from './screens';
import { STACKS, type StackName } from './stacks';

const Stack = createNativeStackNavigator();

/** The navigator of one feature's screens: the route that shows it names the feature. Screens draw their own headers. */
export const FeatureStack = ({ route: { name } }: { route: { name: string } }) => (
  <Stack.Navigator
    screenOptions={{
      headerShown: false,
      // The screens of a member's own articles change at once.
      animation: name === ROUTE_NAMES.MY_ARTICLE_STACK ? 'none' : 'default',
    }}
  >
    {STACKS[name as StackName].map((route) => (
      <Stack.Screen key={route} name={route} getComponent={screenOf(route)} />
    ))}
  </Stack.Navigator>
);
