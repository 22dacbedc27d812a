import type { LucideIcon } from 'lucide-react-native';

import { type IconProps, sides } from './drawnIcon';

interface Look {
  filled?: boolean;
  stroke?: number;
  /** Lies on its side. */
  turned?: boolean;
}

/** An icon of the library in the colour and size that its name promises. */
export function lineIcon(Icon: LucideIcon, ownColor: string, size: number, { filled, stroke = 2, turned }: Look = {}) {
  return function LineIcon({ width, height, color = ownColor, style }: IconProps) {
    return (
      <Icon
        {...sides({ width: size, height: size }, { width, height })}
        color={color}
        fill={filled ? color : 'none'}
        strokeWidth={stroke}
        style={turned ? [{ transform: [{ rotate: '90deg' }] }, style] : style}
      />
    );
  };
}
