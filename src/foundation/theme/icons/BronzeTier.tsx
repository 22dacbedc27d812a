// Written by scripts/art.ts from art/icons/BronzeTier.svg: change the drawing there.
import { Circle, G, Path } from 'react-native-svg';

import { drawnIcon } from './drawnIcon';

/**
 * The viewBox starts at -50, so 0,0 is the centre and the circles need no cx or cy. Radii 49, 42
 * and 33 leave rings 7 and 9 wide around the star.
 */
export const BronzeTier = drawnIcon(
  { width: 24, height: 24, viewBox: '-50 -50 100 100' },
  <>
    <G>
      <Circle r="49" fill="#FFFFFF" />
      <Circle r="42" fill="#8F4A1D" />
      <Circle r="33" fill="#D98A4E" />
      <G transform="translate(0 1) scale(.62)">
        <Path
          d="M0-40C3-40 5-38 6-35L14-17L33-14C39-13 41-6 37-2L23 12L26 31C27 37 21 41 16 38L0 29L-16 38C-21 41-27 37-26 31L-23 12L-37-2C-41-6-39-13-33-14L-14-17L-6-35C-5-38-3-40 0-40Z"
          fill="#FFE9D6"
        />
      </G>
    </G>
  </>,
);
