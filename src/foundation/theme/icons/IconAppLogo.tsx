// Written by scripts/art.ts from art/icons/IconAppLogo.svg: change the drawing there.
import { G, Path } from 'react-native-svg';

import { drawnIcon } from './drawnIcon';

/**
 * Draws a tick from a round-ended line and a leaf. The leaf is placed by its foot, and the arc
 * there has a radius of 9.5, half the line's width of 19, so it fits round the line's end; change
 * both together.
 */
export const IconAppLogo = drawnIcon(
  { width: 28, height: 28, viewBox: '0 0 100 100' },
  <>
    <G transform="translate(7 1)">
      <G>
        <Path d="M11.500 41L31 87.500" fill="none" stroke="#012CDB" strokeWidth="19" strokeLinecap="round" />
      </G>
      <G transform="translate(31 98)">
        <Path
          d="M-8.500-14.800A9.500 9.500 0 0 0 4.750-2.300C27-15 51-48 43-96C24-78 3-43-8.500-14.800Z"
          fill="#00FE81"
        />
        <Path d="M6-17C16-29 26-45 33-63" fill="none" stroke="#00C968" strokeWidth="5" strokeLinecap="round" />
      </G>
    </G>
  </>,
);
