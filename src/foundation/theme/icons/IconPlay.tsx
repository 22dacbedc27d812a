// Written by scripts/art.ts from art/icons/IconPlay.svg: change the drawing there.
import { Circle, Path } from 'react-native-svg';

import { drawnIcon } from './drawnIcon';

export const IconPlay = drawnIcon(
  { width: 48, height: 48, viewBox: '0 0 48 48' },
  <>
    <Circle cx="24" cy="24" r="24" fill="#FFFFFF" />
    <Path d="M19.500 16V32L32 24Z" fill="#012CDB" stroke="#012CDB" strokeWidth="3" strokeLinejoin="round" />
  </>,
);
