// Written by scripts/art.ts from art/icons/BottomLeftCorner.svg: change the drawing there.
import { Path } from 'react-native-svg';

import { drawnIcon } from './drawnIcon';

export const BottomLeftCorner = drawnIcon(
  { width: 40, height: 40, viewBox: '0 0 40 40' },
  <>
    <Path d="M3 3V25A12 12 0 0 0 15 37H37" stroke="#00FE81" strokeWidth="5" strokeLinecap="round" />
  </>,
);
