// Written by scripts/art.ts from art/icons/SearchEmpty.svg: change the drawing there.
import { Circle, G, Path } from 'react-native-svg';

import { drawnIcon } from './drawnIcon';

/**
 * Draws a magnifying glass with a small green ball in its lens, over the blob and confetti. The
 * handle starts about 39.6 from the lens centre, within the blue disc's radius of 42, so the disc
 * must come after it to hide that end. The white disc of 31 leaves a blue ring 11 wide. The ball's
 * group lies inside the glass's, so both scales apply: 9 × 1.1 × 1.24 gives a radius of about
 * 12.3.
 */
export const SearchEmpty = drawnIcon(
  { width: 216, height: 190, viewBox: '-108 -104 216 190' },
  <>
    <G>
      <Path
        d="M-88 22C-100-18-74-62-34-70C-8-75 8-62 34-62C70-62 98-34 96 4C94 44 66 66 26 68C-18 71-76 62-88 22Z"
        fill="#E6EAFC"
      />
    </G>
    <G>
      <Circle cx="-88" cy="-70" r="5.500" fill="#E80882" />
      <Circle cx="-101" cy="-44" r="3.500" fill="#00FE81" />
      <Path d="M-60-92v12M-66-86h12" stroke="#012CDB" strokeWidth="4" strokeLinecap="round" />
      <Circle cx="88" cy="-76" r="6.500" fill="#00FE81" />
      <Circle cx="102" cy="-52" r="3.500" fill="#012CDB" />
      <Circle cx="66" cy="-93" r="3.500" fill="#E80882" />
    </G>
    <G transform="translate(-14 -12) scale(1.240)">
      <G>
        <Path d="M28 28L58 58" stroke="#011875" strokeWidth="17" strokeLinecap="round" />
        <Circle r="42" fill="#012CDB" />
        <Circle r="31" fill="#FFFFFF" />
        <Path d="M-19-8C-17-15-12-19-6-20" fill="none" stroke="#FFFFFF" strokeWidth="6" strokeLinecap="round" />
      </G>
      <G transform="translate(4 7) scale(1.100)">
        <Circle r="9" fill="#00FE81" />
        <Path d="M5-7.500A9 9 0 0 1-5 7.500A11 11 0 0 0 5-7.500Z" fill="#00C968" />
        <Circle cx="-3" cy="-3" r="2" fill="#FFFFFF" />
      </G>
    </G>
  </>,
);
