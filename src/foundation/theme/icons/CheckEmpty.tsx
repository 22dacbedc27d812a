// Written by scripts/art.ts from art/icons/CheckEmpty.svg: change the drawing there.
import { Rect } from 'react-native-svg';

import { drawnIcon } from './drawnIcon';

export const CheckEmpty = drawnIcon(
  { width: 20, height: 20, viewBox: '0 0 20 20' },
  <>
    <Rect
      x="1.750"
      y="1.750"
      width="16.500"
      height="16.500"
      rx="4.500"
      fill="#FFFFFF"
      stroke="#8A8E92"
      strokeWidth="1.500"
    />
  </>,
);
