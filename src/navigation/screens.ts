import type { ComponentType } from 'react';

import type { RouteName } from './routeNames';

type GetScreen = () => ComponentType<any>;

/** Which screen a route shows. Each loads on its first visit. */
const SCREENS: Partial<Record<RouteName, GetScreen>> = {};

export const screenOf = (route: RouteName): GetScreen =>
  SCREENS[route] ?? (() => (require('./PlainPage') as typeof import('./PlainPage')).PlainPage);
