// Written by scripts/art.ts from art/icons/Medal.svg: change the drawing there.
import { Circle, G, Path } from 'react-native-svg';

import { drawnIcon } from './drawnIcon';

/**
 * A gold medal on two crossed ribbons. The first path draws both, and the second paints the right
 * one again, darker. The ribbons reach down to y -8 while the disc starts at -14, so the disc must
 * follow them to hide their ends.
 */
export const Medal = drawnIcon(
  { width: 28, height: 28, viewBox: '-50 -50 100 100' },
  <>
    <Path d="M-26-46H-6L4-18L-14-8ZM26-46H6L-4-18L14-8Z" fill="#012CDB" />
    <Path d="M26-46H6L-4-18L14-8Z" fill="#011875" />
    <Circle cy="16" r="30" fill="#D2A844" />
    <Circle cy="16" r="23" fill="#F2C53F" />
    <G transform="translate(0 16) scale(.36)">
      <Path
        d="M0-40C3-40 5-38 6-35L14-17L33-14C39-13 41-6 37-2L23 12L26 31C27 37 21 41 16 38L0 29L-16 38C-21 41-27 37-26 31L-23 12L-37-2C-41-6-39-13-33-14L-14-17L-6-35C-5-38-3-40 0-40Z"
        fill="#FFF3CC"
      />
    </G>
  </>,
);
