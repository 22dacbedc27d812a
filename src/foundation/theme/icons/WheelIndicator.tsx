// Written by scripts/art.ts from art/icons/WheelIndicator.svg: change the drawing there.
import { Circle, Path } from 'react-native-svg';

import { drawnIcon } from './drawnIcon';

/**
 * A pin that points down, with its tip at 20,46. The darker right side shares that tip, so move
 * both paths together. The white dot sits at the centre of the round head.
 */
export const WheelIndicator = drawnIcon(
  { width: 40, height: 48, viewBox: '0 0 40 48' },
  <>
    <Path d="M20 46C8 32 3 25 3 17A17 17 0 0 1 37 17C37 25 32 32 20 46Z" fill="#E80882" />
    <Path d="M20 46C32 32 37 25 37 17C37 9 31 2 24 .500C32 10 30 28 20 46Z" fill="#AD0661" />
    <Circle cx="20" cy="17" r="7" fill="#FFFFFF" />
  </>,
);
