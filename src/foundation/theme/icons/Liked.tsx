// Written by scripts/art.ts from art/icons/Liked.svg: change the drawing there.
import { Path, Rect } from 'react-native-svg';

import { drawnIcon } from './drawnIcon';

/**
 * A raised thumb beside a bar, painted wholly in currentColor, so the caller's color tints all of
 * it. The stroke widens the hand by .8, leaving a gap of 1.5 units to the bar.
 */
export const Liked = drawnIcon(
  { width: 20, height: 20, viewBox: '0 0 24 24' },
  <>
    <Path
      d="M8.500 10.500L12 2.600A3 3 0 0 1 15.500 5.600V9H19.300A2.500 2.500 0 0 1 21.800 11.900L20.500 19.400A2.500 2.500 0 0 1 18 21.500H8.500Z"
      fill="currentColor"
      stroke="currentColor"
      strokeWidth="1.600"
      strokeLinejoin="round"
    />
    <Rect x="2" y="10" width="4.200" height="12" rx="1.800" fill="currentColor" />
  </>,
);
