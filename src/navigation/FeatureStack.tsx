import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { ROUTE_NAMES, type RouteName } from './routeNames';
import { screenOf } from './screenOf';
import { STACKS, type StackName } from './stacks';

const Stack = createNativeStackNavigator();

/** Going back from the first screen of these takes a button: a swipe there belongs to the pictures. */
const WITHOUT_SWIPE: readonly RouteName[] = [
  ROUTE_NAMES.PRODUCT_STACK,
  ROUTE_NAMES.ARTICLE_STACK,
  ROUTE_NAMES.RECIPES_STACK,
];

export const swipeOf = (route: RouteName) => ({ gestureEnabled: !WITHOUT_SWIPE.includes(route) });

/** What the root, the drawer and the main stack show: a feature's whole stack where there is one. */
export const pageOf = (route: RouteName) => (route in STACKS ? () => FeatureStack : screenOf(route));

/** The navigator of one feature's screens: the route that shows it names the feature. Screens draw their own headers. */
export const FeatureStack = ({ route: { name } }: { route: { name: string } }) => {
  const getPage = name === ROUTE_NAMES.MAIN_STACK ? pageOf : screenOf;
  return (
    <Stack.Navigator
      screenOptions={{
        headerShown: false,
        // The screens of a member's own articles change at once.
        animation: name === ROUTE_NAMES.MY_ARTICLE_STACK ? 'none' : 'default',
      }}
    >
      {STACKS[name as StackName].map((route) => (
        <Stack.Screen key={route} name={route} getComponent={getPage(route)} options={swipeOf(route)} />
      ))}
    </Stack.Navigator>
  );
};
