/*
 * Checks that `screenOf` leads from each route name to a function.
 */
import { ROUTE_NAMES } from './routeNames';
import { screenOf } from './screenOf';

test('every route finds its screen', () => {
  const lost = Object.values(ROUTE_NAMES).filter((route) => typeof screenOf(route)() !== 'function');
  expect(lost).toEqual([]);
});
