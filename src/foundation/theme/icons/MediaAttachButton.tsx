// Written by scripts/art.ts from art/icons/MediaAttachButton.svg: change the drawing there.
import { Circle, G, Path } from 'react-native-svg';

import { drawnIcon } from './drawnIcon';

/**
 * A camera outline on a pale disc. Path and lens take their stroke from the outer group and stay
 * unfilled through the fill of none that drawnIcon sets. The scale of .875 brings the glyph's
 * point 12,12 to 20,20, the disc's centre.
 */
export const MediaAttachButton = drawnIcon(
  { width: 40, height: 40, viewBox: '0 0 40 40' },
  <>
    <Circle cx="20" cy="20" r="20" fill="#E6EAFC" />
    <G
      transform="translate(9.500 9.500) scale(.875)"
      stroke="#012CDB"
      strokeWidth="2.200"
      strokeLinecap="round"
      strokeLinejoin="round"
    >
      <G>
        <Path d="M13.997 4a2 2 0 0 1 1.76 1.05l.486.9A2 2 0 0 0 18.003 7H20a2 2 0 0 1 2 2v9a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2V9a2 2 0 0 1 2-2h1.997a2 2 0 0 0 1.759-1.048l.489-.904A2 2 0 0 1 10.004 4z" />
        <Circle cx="12" cy="13" r="3" />
      </G>
    </G>
  </>,
);
