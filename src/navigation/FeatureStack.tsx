import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

import { ROUTE_NAMES } from './routeNames';
import { screenOf } from './screens';
import { STACKS, type StackName } from './stacks';

const made = new Map<StackName, ComponentType>();

/** The navigator of one feature's screens. Screens draw their own headers. */
export const featureStack = (name: StackName): ComponentType => {
  const known = made.get(name);
  if (known) return known;
  const Stack = createNativeStackNavigator();
  // The screens of a member's own articles change at once.
  const animation = name === ROUTE_NAMES.MY_ARTICLE_STACK ? 'none' : 'default';
  const FeatureStack = () => (
    <Stack.Navigator screenOptions={{ headerShown: false, animation }}>
      {STACKS[name].map((route) => (
        <Stack.Screen key={route} name={route} getComponent={screenOf(route)} />
      ))}
    </Stack.Navigator>
  );
  made.set(name, FeatureStack);
  return FeatureStack;
};
