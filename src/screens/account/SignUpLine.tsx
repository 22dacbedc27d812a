/*
 * Puts a question and a sign-up link on one centred line. The question has its own optional
 * handler and doesn't fall back to `onSignUp` when that is left out.
 */
import { StyleSheet, View } from 'react-native';

import { Text, TouchableText } from '@/components';
import { I18n } from '@/foundation/texts/I18n';

interface Props {
  onSignUp: () => void;
  /** The question takes taps too. */
  onQuestionTapped?: () => void;
}

export const SignUpLine = ({ onSignUp, onQuestionTapped }: Props) => (
  <View style={styles.line}>
    <Text onPress={onQuestionTapped} style={styles.question}>
      {I18n.t("Don't_have_an_account?")}{' '}
    </Text>
    <TouchableText role="link" text={I18n.t('Sign_up_here')} onTapped={onSignUp} />
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center' },
  question: { fontSize: 16 },
});
