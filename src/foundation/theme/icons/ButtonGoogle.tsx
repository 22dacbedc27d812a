// Written by scripts/art.ts from art/icons/ButtonGoogle.svg: change the drawing there.
import { Circle, Path } from 'react-native-svg';

import { drawnIcon } from './drawnIcon';

export const ButtonGoogle = drawnIcon(
  { width: 40, height: 40, viewBox: '0 0 40 40' },
  <>
    <Circle cx="20" cy="20" r="19.250" fill="#FFFFFF" stroke="#C4CDD5" strokeWidth="1.500" />
    <Path
      d="M26 14.500A8.200 8.200 0 1 0 28.200 20.500H21"
      stroke="#012CDB"
      strokeWidth="3.600"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </>,
);
