// Written by scripts/art.ts from art/icons/ButtonTiktok.svg: change the drawing there.
import { Circle, Path } from 'react-native-svg';

import { drawnIcon } from './drawnIcon';

export const ButtonTiktok = drawnIcon(
  { width: 40, height: 40, viewBox: '0 0 40 40' },
  <>
    <Circle cx="20" cy="20" r="20" fill="#222731" />
    <Path d="M15 13H25M20 13V28.500" stroke="#FFFFFF" strokeWidth="3.600" strokeLinecap="round" />
    <Circle cx="27.500" cy="27" r="2.300" fill="#E80882" />
  </>,
);
