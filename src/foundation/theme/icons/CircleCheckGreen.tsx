// Written by scripts/art.ts from art/icons/CircleCheckGreen.svg: change the drawing there.
import { Circle, Path } from 'react-native-svg';

import { drawnIcon } from './drawnIcon';

/**
 * Radius 10 in a box of 24 leaves 2 units free on each side, whereas the disc of CheckedSuccess
 * fills its box to the edge.
 */
export const CircleCheckGreen = drawnIcon(
  { width: 24, height: 24, viewBox: '0 0 24 24' },
  <>
    <Circle cx="12" cy="12" r="10" fill="#00FE81" />
    <Path
      d="M7.800 12.300L10.800 15.300L16.300 9.300"
      stroke="#011875"
      strokeWidth="2.400"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </>,
);
