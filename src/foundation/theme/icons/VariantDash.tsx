/*
 * Draws a dashed outline that stretches with its box and takes its colour from the caller.
 */
import { Rect, Svg } from 'react-native-svg';

import { Colors } from '../Colors';
import type { IconProps } from './drawnIcon';

/** A dashed frame that fills whatever it is laid over. */
export function VariantDash({ width = '100%', height = '100%', color = Colors.grey2, style }: IconProps) {
  // There is no viewBox, so the percentages follow the box while the line and its dashes keep
  // their size. The inset keeps the stroke off the edges.
  return (
    <Svg width={width} height={height} style={style}>
      <Rect
        x="1%"
        y="2%"
        width="98%"
        height="96%"
        rx={4}
        fill="none"
        stroke={color}
        strokeWidth={1}
        strokeDasharray="4 3"
      />
    </Svg>
  );
}
