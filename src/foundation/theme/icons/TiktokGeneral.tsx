// Written by scripts/art.ts from art/icons/TiktokGeneral.svg: change the drawing there.
import { Circle, Path } from 'react-native-svg';

import { drawnIcon } from './drawnIcon';

export const TiktokGeneral = drawnIcon(
  { width: 24, height: 24, viewBox: '0 0 40 40' },
  <>
    <Circle cx="20" cy="20" r="18" fill="#012CDB" />
    <Path d="M15 13H25M20 13V28.500" stroke="#FFFFFF" strokeWidth="3.600" strokeLinecap="round" />
    <Circle cx="27.500" cy="27" r="2.300" fill="#00FE81" />
  </>,
);
