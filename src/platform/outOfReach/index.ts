/*
 * Android reads the first property, iOS the second.
 */
import type { OutOfReach } from './types';

export const outOfReach: OutOfReach = (isAway) => ({
  importantForAccessibility: isAway ? 'no-hide-descendants' : 'auto',
  accessibilityElementsHidden: isAway,
});
