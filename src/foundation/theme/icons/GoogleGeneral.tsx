// Written by scripts/art.ts from art/icons/GoogleGeneral.svg: change the drawing there.
import { Circle, Path } from 'react-native-svg';

import { drawnIcon } from './drawnIcon';

/**
 * A white letter G, one open arc that runs into a bar, on a blue disc. The 40 units shrink to 24
 * pixels, so the stroke appears about 2.2 wide.
 */
export const GoogleGeneral = drawnIcon(
  { width: 24, height: 24, viewBox: '0 0 40 40' },
  <>
    <Circle cx="20" cy="20" r="18" fill="#012CDB" />
    <Path
      d="M26 14.500A8.200 8.200 0 1 0 28.200 20.500H21"
      stroke="#FFFFFF"
      strokeWidth="3.600"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </>,
);
