// Written by scripts/art.ts from art/icons/IconAppLogo.svg: change the drawing there.
import { G, Path } from 'react-native-svg';

import { drawnIcon } from './drawnIcon';

export const IconAppLogo = drawnIcon(
  { width: 28, height: 28, viewBox: '0 0 100 100' },
  <>
    <G transform="translate(7 1)">
      <Path d="M11 39L29 84" fill="none" stroke="#012CDB" strokeWidth="21" strokeLinecap="round" />
      <G transform="translate(31 98)">
        <Path d="M0 0C-10-10-7-22 1-36C11-55 23-76 43-96C53-56 39-6 0 0Z" fill="#00FE81" />
        <Path d="M7-15C17-28 26-44 33-62" fill="none" stroke="#00C968" strokeWidth="5" strokeLinecap="round" />
      </G>
    </G>
  </>,
);
