// Written by scripts/art.ts from art/icons/ProfileGuest.svg: change the drawing there.
import { Circle, Path } from 'react-native-svg';

import { drawnIcon } from './drawnIcon';

/**
 * A head and shoulders on a pale disc. The shoulders close with an arc of radius 20, the disc's
 * own, so they end at its rim and don't spill over.
 */
export const ProfileGuest = drawnIcon(
  { width: 40, height: 40, viewBox: '0 0 40 40' },
  <>
    <Circle cx="20" cy="20" r="20" fill="#CCD5F8" />
    <Circle cx="20" cy="15.500" r="7" fill="#012CDB" />
    <Path d="M6.500 34.700C8 28 13 25 20 25S32 28 33.500 34.700A20 20 0 0 1 6.500 34.700Z" fill="#012CDB" />
  </>,
);
