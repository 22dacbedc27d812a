// Written by scripts/art.ts from art/icons/HeartBlueLarge.svg: change the drawing there.
import { Circle, G, Path } from 'react-native-svg';

import { drawnIcon } from './drawnIcon';

/**
 * A blue heart on a pale disc that fills the whole view. The highlight stands outside the heart's
 * group, so the .66 scale doesn't thin its stroke, and comes last to stay on top.
 */
export const HeartBlueLarge = drawnIcon(
  { width: 64, height: 64, viewBox: '-48 -48 96 96' },
  <>
    <Circle r="48" fill="#E6EAFC" />
    <G transform="translate(0 3) scale(.66)">
      <Path
        d="M0 34C-20 20-40 4-40-16C-40-30-30-38-20-38C-10-38-3-32 0-25C3-32 10-38 20-38C30-38 40-30 40-16C40 4 20 20 0 34Z"
        fill="#012CDB"
      />
    </G>
    <Path d="M-18-9C-17-13-14-15-11-16" stroke="#FFFFFF" strokeWidth="4" strokeLinecap="round" opacity=".7" />
  </>,
);
