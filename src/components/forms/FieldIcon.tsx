import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';

import { Pressable } from '../basics/Pressable';

interface Props {
  source: ImageSourcePropType;
  /** What a tap does, for who can't see the icon. */
  name: string;
  onTapped?: () => void;
  disabled?: boolean;
}

/** The button at the right end of a field's box. */
export const FieldIcon = ({ source, name, onTapped, disabled }: Props) => (
  <Pressable aria-label={name} disabled={disabled || !onTapped} onPress={onTapped} style={styles.button}>
    <Image source={source} style={styles.icon} />
  </Pressable>
);

const styles = StyleSheet.create({
  button: { position: 'absolute', right: 0, height: '100%', paddingHorizontal: 10, justifyContent: 'center' },
  icon: { width: 20, height: 20 },
});
