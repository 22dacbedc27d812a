import type { ImageSourcePropType } from 'react-native';

/** The upper and lower halves of the slice game's fruits. They come with the games. */
export const ImagesFruits: Record<string, ImageSourcePropType> = {};
