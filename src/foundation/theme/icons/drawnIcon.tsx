import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Svg } from 'react-native-svg';

import { Colors } from '../Colors';

export interface IconProps {
  /** With only one side given, the other follows the drawing's proportions. */
  width?: number | string;
  height?: number | string;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

interface Drawing {
  width: number;
  height: number;
  viewBox: string;
  stretch?: boolean;
}

/** The sides an icon is drawn with: its own size, or what the caller asks, in proportion. */
export function sides(own: { width: number; height: number }, asked: Pick<IconProps, 'width' | 'height'>) {
  const { width, height } = asked;
  if (typeof width === 'number' && height === undefined) return { width, height: (width * own.height) / own.width };
  if (typeof height === 'number' && width === undefined) return { width: (height * own.width) / own.height, height };
  return { width: width ?? own.width, height: height ?? own.height };
}

/** An icon drawn for this app. What the drawing paints in `currentColor` follows `color`. */
export function drawnIcon(drawing: Drawing, content: ReactElement) {
  return function DrawnIcon({ width, height, color = Colors.primary, style }: IconProps) {
    return (
      <Svg {...sides(drawing, { width, height })} viewBox={drawing.viewBox} color={color} style={style} fill="none">
        {content}
      </Svg>
    );
  };
}
