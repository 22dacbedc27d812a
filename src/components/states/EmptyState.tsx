import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';

import { Colors } from '@/foundation/theme/Colors';

import { type Space, sizeOf } from '../basics/space';
import { Text } from '../basics/Text';
import { ButtonSubmit } from '../buttons/ButtonSubmit';

interface Props {
  picture: ImageSourcePropType;
  text: string;
  /** Between the picture and the text. */
  gap?: Space;
  paddingTop?: number;
  /** What helps out of the empty state, and how far it stands below the text. */
  action?: { title: string; gap: number; onTapped: () => void };
}

/** Says that a list holds nothing. */
export const EmptyState = ({ picture, text, gap, paddingTop = 32, action }: Props) => (
  <View style={[styles.page, { paddingTop }]}>
    <Image source={picture} resizeMode="contain" style={styles.picture} />
    <Text style={[styles.text, { marginTop: sizeOf(gap) }]}>{text}</Text>
    {action && (
      <ButtonSubmit
        title={action.title}
        onTapped={action.onTapped}
        textStyle={styles.action}
        containerStyle={[styles.button, { marginTop: action.gap }]}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingHorizontal: 80, backgroundColor: Colors.white },
  picture: { width: 216, height: 216 },
  text: { fontSize: 16, textAlign: 'center' },
  button: { paddingHorizontal: 20 },
  action: { textTransform: 'capitalize' },
});
