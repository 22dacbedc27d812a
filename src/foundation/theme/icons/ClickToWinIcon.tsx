// Written by scripts/art.ts from art/icons/ClickToWinIcon.svg: change the drawing there.
import { Circle, G, Path, Rect } from 'react-native-svg';

import { drawnIcon } from './drawnIcon';

/**
 * Draws a 72-pixel round badge with a gift box on it. The coordinates run from -50 to 50, so the
 * centre is the origin and the ring needs no position. Its one-unit dashes with round caps look
 * like dots. The ribbon comes last to lie over box and lid.
 */
export const ClickToWinIcon = drawnIcon(
  { width: 72, height: 72, viewBox: '-50 -50 100 100' },
  <>
    <Circle r="48" fill="#012CDB" />
    <Circle r="42" stroke="#00FE81" strokeWidth="2.500" strokeDasharray="1 8" strokeLinecap="round" />
    <G transform="translate(0 27) rotate(-6) scale(.68)">
      <Path
        d="M0-46C-8-70-36-66-30-52C-27-46-12-46 0-46C12-46 27-46 30-52C36-66 8-70 0-46Z"
        fill="none"
        stroke="#E80882"
        strokeWidth="8"
        strokeLinejoin="round"
      />
      <Path d="M-38-32H38V-10A10 10 0 0 1 28 0H-28A10 10 0 0 1-38-10Z" fill="#00FE81" />
      <Path d="M18-32H38V-10A10 10 0 0 1 28 0H4C14-6 18-16 18-32Z" fill="#011875" opacity=".25" />
      <Rect x="-44" y="-48" width="88" height="20" rx="7" fill="#CCFFE6" />
      <Rect x="-8" y="-48" width="16" height="48" fill="#E80882" />
    </G>
  </>,
);
