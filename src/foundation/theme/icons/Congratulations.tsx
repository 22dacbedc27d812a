// Written by scripts/art.ts from art/icons/Congratulations.svg: change the drawing there.
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';

import { drawnIcon } from './drawnIcon';

/**
 * Draws a trophy scene, back to front: pale blob, confetti, shadow, trophy, star and rays. One
 * unit is one pixel. The trophy is drawn upwards from its foot at y 0, so moving it to y 60 stands
 * it on the shadow's centre, and at scale 1.45 its rim reaches 60 - 88 × 1.45 = -67.6, just under
 * the rays. The confetti moves down by 2 because its highest dot would otherwise begin at -96.5,
 * above the top edge of -96. The handles come before the cup, which hides their inner ends; the
 * star has its own group and must follow the cup to stay visible.
 */
export const Congratulations = drawnIcon(
  { width: 216, height: 170, viewBox: '-108 -96 216 170' },
  <>
    <G transform="translate(0 -8)">
      <Path
        d="M-88 22C-100-18-74-62-34-70C-8-75 8-62 34-62C70-62 98-34 96 4C94 44 66 66 26 68C-18 71-76 62-88 22Z"
        fill="#E6EAFC"
      />
    </G>
    <G transform="translate(0 2)">
      <Circle cx="-88" cy="-70" r="5.500" fill="#E80882" />
      <Circle cx="-101" cy="-44" r="3.500" fill="#00FE81" />
      <Path d="M-60-92v12M-66-86h12" stroke="#012CDB" strokeWidth="4" strokeLinecap="round" />
      <Circle cx="88" cy="-76" r="6.500" fill="#00FE81" />
      <Circle cx="102" cy="-52" r="3.500" fill="#012CDB" />
      <Circle cx="66" cy="-93" r="3.500" fill="#E80882" />
    </G>
    <Ellipse cy="60" rx="48" ry="7" fill="#CCD5F8" />
    <G transform="translate(0 60) scale(1.450)">
      <Path
        d="M-34-74H-52V-66A22 22 0 0 0-30-44M34-74H52V-66A22 22 0 0 1 30-44"
        fill="none"
        stroke="#D2A844"
        strokeWidth="9"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path d="M-7-36H7V-12H-7Z" fill="#D2A844" />
      <Path d="M-38-88H38V-66C38-42 22-28 0-28S-38-42-38-66Z" fill="#F2C53F" />
      <Path d="M18-88H38V-66C38-42 22-28 0-28C12-40 18-56 18-88Z" fill="#D2A844" />
      <Path
        d="M-24-74V-64C-24-57-22-52-19-48"
        fill="none"
        stroke="#FFFFFF"
        strokeWidth="6"
        strokeLinecap="round"
        opacity=".6"
      />
      <Rect x="-28" y="-14" width="56" height="14" rx="6" fill="#011875" />
    </G>
    <G transform="translate(-2 -32) scale(.5)">
      <Path
        d="M0-40C3-40 5-38 6-35L14-17L33-14C39-13 41-6 37-2L23 12L26 31C27 37 21 41 16 38L0 29L-16 38C-21 41-27 37-26 31L-23 12L-37-2C-41-6-39-13-33-14L-14-17L-6-35C-5-38-3-40 0-40Z"
        fill="#FFF3CC"
      />
    </G>
    <Path d="M0-88V-80M-30-86L-27-78M30-86L27-78" stroke="#E80882" strokeWidth="6" strokeLinecap="round" />
  </>,
);
