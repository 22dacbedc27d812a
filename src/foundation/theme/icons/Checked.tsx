// Written by scripts/art.ts from art/icons/Checked.svg: change the drawing there.
import { Path, Rect } from 'react-native-svg';

import { drawnIcon } from './drawnIcon';

/**
 * The box runs from 1 to 19, as does CheckEmpty with its outline (1.75 less .75), so switching
 * between them does not shift the edge.
 */
export const Checked = drawnIcon(
  { width: 20, height: 20, viewBox: '0 0 20 20' },
  <>
    <Rect x="1" y="1" width="18" height="18" rx="5" fill="#012CDB" />
    <Path
      d="M5.800 10.300L8.700 13.200L14.300 7.300"
      stroke="#FFFFFF"
      strokeWidth="2.200"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </>,
);
