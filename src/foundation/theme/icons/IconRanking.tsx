// Written by scripts/art.ts from art/icons/IconRanking.svg: change the drawing there.
import { G, Path, Rect } from 'react-native-svg';

import { drawnIcon } from './drawnIcon';

/**
 * Draws the same trophy shapes as the Congratulations scene, without the star; the paths are
 * copies, so a change here doesn't reach the other. The foot is at y 0 and moves to 42, which puts
 * the rim near -40.7. The handles come first so that the cup covers their inner ends.
 */
export const IconRanking = drawnIcon(
  { width: 40, height: 40, viewBox: '-50 -50 100 100' },
  <>
    <G transform="translate(0 42) scale(.94)">
      <Path
        d="M-34-74H-52V-66A22 22 0 0 0-30-44M34-74H52V-66A22 22 0 0 1 30-44"
        fill="none"
        stroke="#D2A844"
        strokeWidth="9"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path d="M-7-36H7V-12H-7Z" fill="#D2A844" />
      <Path d="M-38-88H38V-66C38-42 22-28 0-28S-38-42-38-66Z" fill="#F2C53F" />
      <Path d="M18-88H38V-66C38-42 22-28 0-28C12-40 18-56 18-88Z" fill="#D2A844" />
      <Path
        d="M-24-74V-64C-24-57-22-52-19-48"
        fill="none"
        stroke="#FFFFFF"
        strokeWidth="6"
        strokeLinecap="round"
        opacity=".6"
      />
      <Rect x="-28" y="-14" width="56" height="14" rx="6" fill="#011875" />
    </G>
  </>,
);
