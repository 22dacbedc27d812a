// Written by scripts/art.ts from art/icons/EventEmpty.svg: change the drawing there.
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';

import { drawnIcon } from './drawnIcon';

/**
 * Draws a calendar page with a dome on it, over the same blob and confetti shapes as other large
 * scenes here. The blue header repeats the card's corner radius of 16 and ends at y -28, so a
 * change to the card's size or corners has to be made in both. The dome is drawn from its base at
 * y 0; moved to 50 and scaled by .64, its knob tops out near -5.7, clear of the header. Its base
 * is then about 95 wide, inside the card's 120.
 */
export const EventEmpty = drawnIcon(
  { width: 216, height: 180, viewBox: '-108 -98 216 180' },
  <>
    <G transform="translate(0 -6)">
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
    <Ellipse cy="70" rx="66" ry="8" fill="#CCD5F8" />
    <Rect x="-60" y="-58" width="120" height="126" rx="16" fill="#FFFFFF" stroke="#CCD5F8" strokeWidth="2.500" />
    <Path d="M-44-58H44A16 16 0 0 1 60-42V-28H-60V-42A16 16 0 0 1-44-58Z" fill="#012CDB" />
    <Path d="M-30-70V-48M30-70V-48" stroke="#011875" strokeWidth="9" strokeLinecap="round" />
    <G transform="translate(0 50) scale(.64)">
      <Path d="M-60-14C-60-50-34-72 0-72S60-50 60-14Z" fill="#3F63EE" />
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
  </>,
);
