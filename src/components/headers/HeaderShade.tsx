/*
 * Lays a black gradient over the whole parent, fading from 0.6 at the top through 0.5 halfway to
 * nothing at the bottom.
 */
import { useId } from 'react';
import { StyleSheet } from 'react-native';
import { Defs, LinearGradient, Rect, Stop, Svg } from 'react-native-svg';

/** Darkens the picture under a see-through header, so that white stays readable on it. */
export const HeaderShade = () => {
  // The fill finds its gradient by id, and ids in a browser belong to the whole page, so each
  // shade needs its own.
  const id = useId();
  return (
    <Svg width="100%" height="100%" preserveAspectRatio="none" style={StyleSheet.absoluteFill}>
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="black" stopOpacity={0.6} />
          <Stop offset="0.5" stopColor="black" stopOpacity={0.5} />
          <Stop offset="1" stopColor="black" stopOpacity={0} />
        </LinearGradient>
      </Defs>
      <Rect width="100%" height="100%" fill={`url(#${id})`} />
    </Svg>
  );
};
