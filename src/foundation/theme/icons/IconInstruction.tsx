// Written by scripts/art.ts from art/icons/IconInstruction.svg: change the drawing there.
import { G, Path } from 'react-native-svg';

import { drawnIcon } from './drawnIcon';

/**
 * A page with a folded corner, three lines of text and a star. The text lies outside the page's
 * scaled group, so its coordinates are those of the view. The last line stops at x -2, which
 * leaves room for the star, whose left tip is near 4.
 */
export const IconInstruction = drawnIcon(
  { width: 40, height: 40, viewBox: '-50 -50 100 100' },
  <>
    <G transform="translate(-4 0) scale(.84)">
      <Path d="M-30-52H22L40-34V44A10 10 0 0 1 30 54H-30A10 10 0 0 1-40 44V-42A10 10 0 0 1-30-52Z" fill="#CCD5F8" />
      <Path d="M22-52L40-34H28A6 6 0 0 1 22-40Z" fill="#3F63EE" />
    </G>
    <Path d="M-22-12H4M-22 4H14M-22 20H-2" stroke="#012CDB" strokeWidth="6.500" strokeLinecap="round" />
    <G transform="translate(24 26) scale(.5)">
      <Path
        d="M0-40C3-40 5-38 6-35L14-17L33-14C39-13 41-6 37-2L23 12L26 31C27 37 21 41 16 38L0 29L-16 38C-21 41-27 37-26 31L-23 12L-37-2C-41-6-39-13-33-14L-14-17L-6-35C-5-38-3-40 0-40Z"
        fill="#E80882"
      />
    </G>
  </>,
);
