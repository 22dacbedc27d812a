// Written by scripts/art.ts from art/icons/Close.svg: change the drawing there.
import { Circle, Path } from 'react-native-svg';

import { drawnIcon } from './drawnIcon';

export const Close = drawnIcon(
  { width: 36, height: 36, viewBox: '0 0 36 36' },
  <>
    <Circle cx="18" cy="18" r="18" fill="#FFFFFF" />
    <Path
      d="M12.500 12.500L23.500 23.500M23.500 12.500L12.500 23.500"
      stroke="#012CDB"
      strokeWidth="3"
      strokeLinecap="round"
    />
  </>,
);
