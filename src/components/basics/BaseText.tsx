/*
 * Draws `text` in the base size, with the chosen format over it and the caller's style over both.
 * Passed children are replaced by `text`.
 */
import { StyleSheet, type TextProps } from 'react-native';

import { Fonts } from '@/foundation/theme/Fonts';

import { Text } from './Text';

interface Props extends TextProps {
  text?: string;
  /**
   * `s16w400` and `default` have no entry in `formats`: the lookup gives undefined, which a style
   * list skips, and the base style stays.
   */
  format?: keyof typeof formats | 's16w400' | 'default';
}

/** A text in one of the usual sizes; 16 regular unless a format says otherwise. */
export const BaseText = ({ text, format, style, ...rest }: Props) => (
  <Text {...rest} style={[styles.base, format && formats[format as keyof typeof formats], style]}>
    {text}
  </Text>
);

const styles = StyleSheet.create({ base: { fontSize: 16 } });

const formats = StyleSheet.create({
  s16w500: { fontSize: 16, fontFamily: Fonts.Urbanist_SemiBold },
  s13w600: { fontSize: 13, fontFamily: Fonts.Urbanist_SemiBold },
  s18w600: { fontSize: 18, fontFamily: Fonts.Urbanist_SemiBold },
  s12w400: { fontSize: 12 },
});
