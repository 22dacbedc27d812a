// Written by scripts/art.ts from art/icons/GreenCheck.svg: change the drawing there.
import { Path } from 'react-native-svg';

import { drawnIcon } from './drawnIcon';

export const GreenCheck = drawnIcon(
  { width: 18, height: 18, viewBox: '0 0 24 24' },
  <>
    <Path
      d="M4 12.800L9.600 18.400L20.500 6.500"
      stroke="#00C968"
      strokeWidth="3"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </>,
);
