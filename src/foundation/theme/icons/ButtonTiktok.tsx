// Written by scripts/art.ts from art/icons/ButtonTiktok.svg: change the drawing there.
import { Circle, G, Path } from 'react-native-svg';

import { drawnIcon } from './drawnIcon';

/**
 * The same note is drawn three times: pink moved by 1,1, turquoise by -1,-.6, and white unmoved.
 * White must come last, so that the colours show only as fringes along its edges. The three path
 * strings have to stay identical, or the fringes no longer follow the shape.
 */
export const ButtonTiktok = drawnIcon(
  { width: 40, height: 40, viewBox: '0 0 40 40' },
  <>
    <Circle cx="20" cy="20" r="20" fill="#222731" />
    <G strokeWidth="3.400" strokeLinecap="round" strokeLinejoin="round">
      <Path
        d="M20.600 11.200V25.700A4.600 4.600 0 1 1 16 21.100M20.600 11.200C21 15 23.600 17.100 27.200 17.300"
        transform="translate(1 1)"
        stroke="#E80882"
      />
      <Path
        d="M20.600 11.200V25.700A4.600 4.600 0 1 1 16 21.100M20.600 11.200C21 15 23.600 17.100 27.200 17.300"
        transform="translate(-1 -.6)"
        stroke="#08E8DE"
      />
      <Path
        d="M20.600 11.200V25.700A4.600 4.600 0 1 1 16 21.100M20.600 11.200C21 15 23.600 17.100 27.200 17.300"
        stroke="#FFFFFF"
      />
    </G>
  </>,
);
