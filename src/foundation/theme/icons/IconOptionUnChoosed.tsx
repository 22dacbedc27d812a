// Written by scripts/art.ts from art/icons/IconOptionUnChoosed.svg: change the drawing there.
import { Circle } from 'react-native-svg';

import { drawnIcon } from './drawnIcon';

export const IconOptionUnChoosed = drawnIcon(
  { width: 22, height: 22, viewBox: '0 0 22 22' },
  <>
    <Circle cx="11" cy="11" r="9.500" fill="#FFFFFF" stroke="#C4CDD5" strokeWidth="2" />
  </>,
);
