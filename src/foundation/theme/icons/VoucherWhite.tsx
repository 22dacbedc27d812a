// Written by scripts/art.ts from art/icons/VoucherWhite.svg: change the drawing there.
import { Circle, G, Path, Rect } from 'react-native-svg';

import { drawnIcon } from './drawnIcon';

/**
 * Draws two overlapping tickets on a pale blob, the front one carrying a dome and a star. Both use
 * the same outline, so a change of shape has to be made twice. In each transform the move applies
 * first and the turn then goes round the drawing's origin; swapping the two would shift the
 * ticket. The round notches span x 14 to 30, so the dashed tear line sits at their middle, 22.
 * Dome and star lie inside the front ticket's group and tilt with it. At their scales the dome
 * covers about -58 to 10 and the star 35 to 61, on either side of the tear line.
 */
export const VoucherWhite = drawnIcon(
  { width: 180, height: 130, viewBox: '-98 -76 196 142' },
  <>
    <G transform="translate(0 -4) scale(.95)">
      <Path
        d="M-88 22C-100-18-74-62-34-70C-8-75 8-62 34-62C70-62 98-34 96 4C94 44 66 66 26 68C-18 71-76 62-88 22Z"
        fill="#E6EAFC"
      />
    </G>
    <G transform="rotate(-10) translate(10 -14)">
      <G>
        <Path
          d="M-60-34H14A8 8 0 0 0 30-34H60A10 10 0 0 1 70-24V24A10 10 0 0 1 60 34H30A8 8 0 0 0 14 34H-60A10 10 0 0 1-70 24V-24A10 10 0 0 1-60-34Z"
          fill="#CCD5F8"
        />
        <Path d="M22-16V-14M22-4V-2M22 8V10M22 20V18" stroke="#FFFFFF" strokeWidth="5" strokeLinecap="round" />
      </G>
    </G>
    <G transform="rotate(4) translate(0 8)">
      <G>
        <Path
          d="M-60-34H14A8 8 0 0 0 30-34H60A10 10 0 0 1 70-24V24A10 10 0 0 1 60 34H30A8 8 0 0 0 14 34H-60A10 10 0 0 1-70 24V-24A10 10 0 0 1-60-34Z"
          fill="#012CDB"
        />
        <Path d="M22-16V-14M22-4V-2M22 8V10M22 20V18" stroke="#FFFFFF" strokeWidth="5" strokeLinecap="round" />
      </G>
      <G transform="translate(-24 20) scale(.46)">
        <Path d="M-60-14C-60-50-34-72 0-72S60-50 60-14Z" fill="#FFFFFF" />
        <Path d="M10-71C40-67 60-48 60-14H32C33-42 26-62 10-71Z" fill="#011875" opacity=".3" />
        <Path
          d="M-42-26C-40-40-33-49-22-54"
          fill="none"
          stroke="#FFFFFF"
          strokeWidth="7"
          strokeLinecap="round"
          opacity=".45"
        />
        <Circle cy="-78" r="9" fill="#E80882" />
        <Rect x="-74" y="-13" width="148" height="13" rx="6.500" fill="#011875" />
      </G>
      <G transform="translate(48 0) scale(.32)">
        <Path
          d="M0-40C3-40 5-38 6-35L14-17L33-14C39-13 41-6 37-2L23 12L26 31C27 37 21 41 16 38L0 29L-16 38C-21 41-27 37-26 31L-23 12L-37-2C-41-6-39-13-33-14L-14-17L-6-35C-5-38-3-40 0-40Z"
          fill="#00FE81"
        />
      </G>
    </G>
  </>,
);
