// Written by scripts/art.ts from art/icons/CheckedSuccess.svg: change the drawing there.
import { Circle, Path } from 'react-native-svg';

import { drawnIcon } from './drawnIcon';

/**
 * Later shapes cover earlier ones: the inner disc of radius 27 leaves a pale ring 9 wide, and the
 * tick lies on top of both.
 */
export const CheckedSuccess = drawnIcon(
  { width: 72, height: 72, viewBox: '0 0 72 72' },
  <>
    <Circle cx="36" cy="36" r="36" fill="#CCFFE6" />
    <Circle cx="36" cy="36" r="27" fill="#00FE81" />
    <Path
      d="M24.500 37L32.500 45L48 28.500"
      stroke="#011875"
      strokeWidth="6"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </>,
);
