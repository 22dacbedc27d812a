// Written by scripts/art.ts from art/icons/BackReverse.svg: change the drawing there.
import { Circle, G, Path } from 'react-native-svg';

import { drawnIcon } from './drawnIcon';

/**
 * The arrow is drawn on a 24-unit grid. Scaled by .833 and moved by 8, its middle at 12 lands at
 * about 18, the centre of the slightly see-through disc.
 */
export const BackReverse = drawnIcon(
  { width: 36, height: 36, viewBox: '0 0 36 36' },
  <>
    <Circle cx="18" cy="18" r="18" fill="#FFFFFF" opacity=".92" />
    <G
      transform="translate(8 8) scale(.833)"
      stroke="#012CDB"
      strokeWidth="2.600"
      strokeLinecap="round"
      strokeLinejoin="round"
    >
      <G>
        <Path d="m12 19-7-7 7-7" />
        <Path d="M19 12H5" />
      </G>
    </G>
  </>,
);
