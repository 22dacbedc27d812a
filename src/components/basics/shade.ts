import type { ViewStyle } from 'react-native';

const gradient = (opacity: number) => `linear-gradient(to bottom, transparent, rgba(0, 0, 0, ${opacity}))`;

/** Darkens a picture towards its lower edge, so that white stays readable on it. The phone and the browser name it apart. */
export const shade = (opacity: number) =>
  ({ experimental_backgroundImage: gradient(opacity), backgroundImage: gradient(opacity) }) as ViewStyle;
