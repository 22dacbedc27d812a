import { type StyleProp, StyleSheet, type TextProps, type ViewStyle } from 'react-native';

import { Colors } from '@/foundation/theme/Colors';
import { Fonts } from '@/foundation/theme/Fonts';

import { Pressable } from './Pressable';
import { Text } from './Text';

interface Props extends Omit<TextProps, 'role'> {
  text: string;
  /** A second part that isn't underlined. */
  textHighlight?: string;
  /** `link` for what leads to another page. */
  role?: 'button' | 'link';
  containerStyle?: StyleProp<ViewStyle>;
  onTapped?: () => void;
}

export const TouchableText = ({ text, textHighlight, role, containerStyle, onTapped, style, ...rest }: Props) => (
  <Pressable role={role ?? 'button'} onPress={onTapped} style={containerStyle}>
    {textHighlight ? (
      // Side by side: an underline would go through a text inside it too.
      <Text {...rest}>
        <Text style={[styles.text, style]}>{text}</Text>
        <Text style={styles.highlight}>{textHighlight}</Text>
      </Text>
    ) : (
      <Text {...rest} style={[styles.text, style]}>
        {text}
      </Text>
    )}
  </Pressable>
);

const styles = StyleSheet.create({
  text: {
    fontFamily: Fonts.Urbanist_Medium,
    fontSize: 16,
    color: Colors.primary,
    textDecorationLine: 'underline',
  },
  highlight: { fontFamily: Fonts.Urbanist_SemiBold, fontSize: 16, color: Colors.grey4 },
});
