/*
 * Shows a message with a retry link below it. It neither loads nor counts attempts: the caller
 * supplies the text and decides what onRetry does.
 */
import { StyleSheet, View } from 'react-native';

import { I18n } from '@/foundation/texts/I18n';
import { Colors } from '@/foundation/theme/Colors';

import { Text } from '../basics/Text';
import { TouchableText } from '../basics/TouchableText';

interface Props {
  message: string;
  onRetry: () => void;
}

/** Stands where something should be that didn't come, and asks for it again. */
export const LoadProblem = ({ message, onRetry }: Props) => (
  <View role="alert" style={styles.box}>
    <Text style={styles.message}>{message}</Text>
    <TouchableText text={I18n.t('Try_again')} onTapped={onRetry} />
  </View>
);

/**
 * The message is capped for wide screens: a box 800 wide still gives it 360, while one 360 wide
 * leaves 360 - 2 * 24 = 312.
 */
const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 12, padding: 24 },
  message: { maxWidth: 360, textAlign: 'center', lineHeight: 20, color: Colors.grey3 },
});
