// Written by scripts/art.ts from art/icons/Offline.svg: change the drawing there.
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';

import { drawnIcon } from './drawnIcon';

/**
 * Draws a pot with closed eyes that sends out signal waves, struck through by a slash. The pot is
 * drawn upwards from its base at y 0 and moved to 70, where the shadow lies; its lid tops out near
 * -1. The three arcs curve around the dot at y -18 with radii of 27, 50 and 73, so moving the dot
 * means moving them too. The slash is painted twice on the same line, first white and 20 wide,
 * then pink and 9 wide, which leaves a white gap of 5.5 on either side. Both must follow the arcs,
 * or the waves would run across the slash.
 */
export const Offline = drawnIcon(
  { width: 216, height: 190, viewBox: '-108 -108 216 190' },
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
    <Ellipse cy="70" rx="70" ry="8" fill="#CCD5F8" />
    <G transform="translate(0 70) scale(.96)">
      <Rect x="-73" y="-58" width="146" height="14" rx="7" fill="#011875" />
      <Path d="M-54-66H54V-22A22 22 0 0 1 32 0H-32A22 22 0 0 1-54-22Z" fill="#012CDB" />
      <Path d="M30-66H54V-22A22 22 0 0 1 32 0H8A22 22 0 0 0 30-22Z" fill="#011875" opacity=".45" />
      <Rect x="-42" y="-52" width="8" height="30" rx="4" fill="#FFFFFF" opacity=".35" />
      <Rect x="-60" y="-74" width="120" height="14" rx="7" fill="#3F63EE" />
    </G>
    <Path
      d="M-19 35A9 8 0 0 0-3 35M7 35A9 8 0 0 0 23 35"
      transform="translate(-10 0)"
      stroke="#FFFFFF"
      strokeWidth="5"
      strokeLinecap="round"
    />
    <Circle cy="-18" r="7" fill="#012CDB" />
    <Path d="M-19-37A27 27 0 0 1 19-37" stroke="#3F63EE" strokeWidth="9" strokeLinecap="round" />
    <Path d="M-35-55A50 50 0 0 1 35-55" stroke="#A9B9F6" strokeWidth="9" strokeLinecap="round" />
    <Path d="M-51-73A73 73 0 0 1 51-73" stroke="#CCD5F8" strokeWidth="9" strokeLinecap="round" />
    <Path d="M-34-88L36-14" stroke="#FFFFFF" strokeWidth="20" strokeLinecap="round" />
    <Path d="M-34-88L36-14" stroke="#E80882" strokeWidth="9" strokeLinecap="round" />
  </>,
);
