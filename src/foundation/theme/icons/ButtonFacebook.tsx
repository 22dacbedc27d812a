// Written by scripts/art.ts from art/icons/ButtonFacebook.svg: change the drawing there.
import { Circle, Path } from 'react-native-svg';

import { drawnIcon } from './drawnIcon';

/**
 * One path holds two strokes: the hooked stem, then, after the second M, the crossbar from 15 to
 * 24.5, which crosses the stem at 19.5.
 */
export const ButtonFacebook = drawnIcon(
  { width: 40, height: 40, viewBox: '0 0 40 40' },
  <>
    <Circle cx="20" cy="20" r="20" fill="#012CDB" />
    <Path
      d="M25.500 11.500H24A4.500 4.500 0 0 0 19.500 16V29.500M15 20H24.500"
      stroke="#FFFFFF"
      strokeWidth="3.600"
      strokeLinecap="round"
    />
  </>,
);
