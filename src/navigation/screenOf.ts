import type { ComponentType } from 'react';

import { later } from './later';
import { ROUTE_NAMES as R, type RouteName } from './routeNames';

type GetScreen = () => ComponentType<any>;

/** They import single files of the kit: its index would bring everything else along. */
const FIRST_SCREENS: Partial<Record<RouteName, GetScreen>> = {
  [R.SPLASH_SCREEN]: () => require('./startUp/SplashScreen').SplashScreen,
  [R.WELCOME]: () => require('@/screens/account/welcome/WelcomeScreen').WelcomeScreen,
};

const found = new Map<RouteName, GetScreen>();

/** Which screen a route shows. All but the first ones are listed in `screens.ts`. */
export const screenOf = (route: RouteName): GetScreen => {
  const screen = found.get(route) ?? FIRST_SCREENS[route] ?? later(({ laterScreenOf }) => laterScreenOf(route)());
  found.set(route, screen);
  return screen;
};
