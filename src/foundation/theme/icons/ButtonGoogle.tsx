// Written by scripts/art.ts from art/icons/ButtonGoogle.svg: change the drawing there.
import { Circle, G, Path } from 'react-native-svg';

import { drawnIcon } from './drawnIcon';

/**
 * Radius 19.25 plus half the 1.5 outline reaches exactly 20, so the rim is not cut off. The four
 * arcs share the centre 20,20 and radius 8, and their ends overlap slightly where colours meet,
 * which leaves no gaps.
 */
export const ButtonGoogle = drawnIcon(
  { width: 40, height: 40, viewBox: '0 0 40 40' },
  <>
    <Circle cx="20" cy="20" r="19.250" fill="#FFFFFF" stroke="#C4CDD5" strokeWidth="1.500" />
    <G strokeWidth="3.800">
      <Path d="M13.22 15.76A8 8 0 0 1 25.75 14.44" stroke="#DE3618" />
      <Path d="M13.22 24.24A8 8 0 0 1 13.29 15.64" stroke="#F2C53F" />
      <Path d="M24.93 26.30A8 8 0 0 1 13.14 24.12" stroke="#00C968" />
      <Path d="M28.00 20.00A8 8 0 0 1 24.81 26.39" stroke="#012CDB" />
      <Path d="M20.500 20H29.900" stroke="#012CDB" />
    </G>
  </>,
);
