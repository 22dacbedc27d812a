// Written by scripts/art.ts from art/icons/CloseChat.svg: change the drawing there.
import { Circle, Path } from 'react-native-svg';

import { drawnIcon } from './drawnIcon';

/**
 * A white cross on a disc of 60% opacity, which lets the background show through. Its 36 units
 * shrink to 24 pixels, so the 3.5 stroke appears about 2.3 wide.
 */
export const CloseChat = drawnIcon(
  { width: 24, height: 24, viewBox: '0 0 36 36' },
  <>
    <Circle cx="18" cy="18" r="18" fill="#222731" opacity=".6" />
    <Path
      d="M12.500 12.500L23.500 23.500M23.500 12.500L12.500 23.500"
      stroke="#FFFFFF"
      strokeWidth="3.500"
      strokeLinecap="round"
    />
  </>,
);
