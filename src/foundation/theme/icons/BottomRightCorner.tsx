// Written by scripts/art.ts from art/icons/BottomRightCorner.svg: change the drawing there.
import { Path } from 'react-native-svg';

import { drawnIcon } from './drawnIcon';

export const BottomRightCorner = drawnIcon(
  { width: 40, height: 40, viewBox: '0 0 40 40' },
  <>
    <Path d="M37 3V25A12 12 0 0 1 25 37H3" stroke="#00FE81" strokeWidth="5" strokeLinecap="round" />
  </>,
);
