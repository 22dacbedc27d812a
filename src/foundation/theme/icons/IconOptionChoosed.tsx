// Written by scripts/art.ts from art/icons/IconOptionChoosed.svg: change the drawing there.
import { Circle } from 'react-native-svg';

import { drawnIcon } from './drawnIcon';

export const IconOptionChoosed = drawnIcon(
  { width: 22, height: 22, viewBox: '0 0 22 22' },
  <>
    <Circle cx="11" cy="11" r="9.500" fill="#FFFFFF" stroke="#012CDB" strokeWidth="2" />
    <Circle cx="11" cy="11" r="5" fill="#012CDB" />
  </>,
);
