// Written by scripts/art.ts from art/icons/CrownTopUserIcon.svg: change the drawing there.
import { Circle, Path } from 'react-native-svg';

import { drawnIcon } from './drawnIcon';

/**
 * A crown drawn at one unit per pixel. Its outline has the colour of its fill, so the stroke only
 * rounds the corners and adds one unit around it. The ball covers the middle tip.
 */
export const CrownTopUserIcon = drawnIcon(
  { width: 28, height: 24, viewBox: '0 0 28 24' },
  <>
    <Path
      d="M3.500 7.500L9 12L14 4L19 12L24.500 7.500L22.500 19A2 2 0 0 1 20.500 20.500H7.500A2 2 0 0 1 5.500 19Z"
      fill="#F2C53F"
      stroke="#F2C53F"
      strokeWidth="2"
      strokeLinejoin="round"
    />
    <Path d="M8.500 17H19.500" stroke="#D2A844" strokeWidth="2" strokeLinecap="round" />
    <Circle cx="14" cy="3.500" r="2" fill="#E80882" />
  </>,
);
