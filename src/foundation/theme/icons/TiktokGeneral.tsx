// Written by scripts/art.ts from art/icons/TiktokGeneral.svg: change the drawing there.
import { Circle, Path } from 'react-native-svg';

import { drawnIcon } from './drawnIcon';

/**
 * A white note on the same blue disc and at the same size as GoogleGeneral. Stem and flag are two
 * strokes of one path that start at the same point, so they join cleanly.
 */
export const TiktokGeneral = drawnIcon(
  { width: 24, height: 24, viewBox: '0 0 40 40' },
  <>
    <Circle cx="20" cy="20" r="18" fill="#012CDB" />
    <Path
      d="M20.600 11.200V25.700A4.600 4.600 0 1 1 16 21.100M20.600 11.200C21 15 23.600 17.100 27.200 17.300"
      stroke="#FFFFFF"
      strokeWidth="3.600"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </>,
);
