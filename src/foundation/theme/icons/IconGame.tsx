// Written by scripts/art.ts from art/icons/IconGame.svg: change the drawing there.
import { Circle, G, Path, Rect } from 'react-native-svg';

import { drawnIcon } from './drawnIcon';

/**
 * A die tilted by ten degrees, with three pips on its diagonal. Body, shade and pips share one
 * group and turn together. The shade repeats the body's corner radius of 16 to stay within its
 * edge.
 */
export const IconGame = drawnIcon(
  { width: 40, height: 40, viewBox: '-50 -50 100 100' },
  <>
    <G transform="rotate(-10)">
      <Rect x="-34" y="-34" width="68" height="68" rx="16" fill="#012CDB" />
      <Path
        d="M18-34A16 16 0 0 1 34-18V18A16 16 0 0 1 18 34H4A16 16 0 0 0 20 18V-18A16 16 0 0 0 4-34Z"
        fill="#011875"
        opacity=".4"
      />
      <Circle cx="-16" cy="-16" r="6.500" fill="#FFFFFF" />
      <Circle r="6.500" fill="#00FE81" />
      <Circle cx="16" cy="16" r="6.500" fill="#FFFFFF" />
    </G>
  </>,
);
