import type { ViewStyle } from 'react-native';

import type { OutOfReach } from './types';

/** On the way out it stays visible until it has gone. */
const LEAVING = { transitionProperty: 'visibility', transitionDuration: '300ms' };

export const outOfReach: OutOfReach = (isAway) => ({
  style: { ...LEAVING, visibility: isAway ? 'hidden' : 'visible' } as ViewStyle,
});
