import { Text as PlatformText, type TextProps, StyleSheet } from 'react-native';

import { Colors } from '@/foundation/theme/Colors';
import { Fonts } from '@/foundation/theme/Fonts';

/** The one text of the kit: in the app's own face, at the size of the design whatever the phone's font setting. */
export const Text = ({ style, ...rest }: TextProps) => (
  <PlatformText allowFontScaling={false} style={[styles.text, style]} {...rest} />
);

const styles = StyleSheet.create({
  text: { fontFamily: Fonts.Urbanist_Regular, color: Colors.black },
});
