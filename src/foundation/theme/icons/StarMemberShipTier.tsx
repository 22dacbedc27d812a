// Written by scripts/art.ts from art/icons/StarMemberShipTier.svg: change the drawing there.
import { G, Path } from 'react-native-svg';

import { drawnIcon } from './drawnIcon';

/**
 * A gold star with a white highlight. The star is drawn around the origin, so its scale of 1.08
 * grows it evenly, from 40 to 43.2 at the top. The highlight stays outside that group and keeps
 * its own size.
 */
export const StarMemberShipTier = drawnIcon(
  { width: 28, height: 28, viewBox: '-50 -50 100 100' },
  <>
    <G transform="scale(1.080)">
      <Path
        d="M0-40C3-40 5-38 6-35L14-17L33-14C39-13 41-6 37-2L23 12L26 31C27 37 21 41 16 38L0 29L-16 38C-21 41-27 37-26 31L-23 12L-37-2C-41-6-39-13-33-14L-14-17L-6-35C-5-38-3-40 0-40Z"
        fill="#F2C53F"
      />
    </G>
    <Path
      d="M-10-22L-13-13L-24-11"
      stroke="#FFFFFF"
      strokeWidth="5"
      strokeLinecap="round"
      strokeLinejoin="round"
      opacity=".7"
    />
  </>,
);
