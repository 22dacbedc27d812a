/*
 * Draws a centred error notice with two buttons and keeps no state of its own. Each button only
 * calls its owner, which has to load the page again or leave it.
 */
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/foundation/theme/Colors';
import { I18n } from '@/foundation/texts/I18n';

import { ButtonSubmit } from './ButtonSubmit';
import { Text } from './Text';

interface Props {
  /**
   * The notice stays until the owner stops drawing it, so a retry has to change the owner's state.
   */
  onRetry: () => void;
  onBack: () => void;
}

/** Stands where a page should be that doesn't come: it can be asked for again, or left. */
export const PageTrouble = ({ onRetry, onBack }: Props) => (
  <View role="alert" style={styles.page}>
    <Text style={styles.text}>{I18n.t('There_may_be_a_problem_with_the_server__Please_try_again!')}</Text>
    <ButtonSubmit title={I18n.t('Try_again')} onTapped={onRetry} containerStyle={styles.button} />
    <ButtonSubmit title={I18n.t('Back')} outlet onTapped={onBack} containerStyle={styles.button} />
  </View>
);

/**
 * The buttons fill a narrow page but stop at 320: with the padding of 32 on both sides, a page 360
 * wide leaves them 296.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 32,
    backgroundColor: Colors.white,
  },
  text: { marginBottom: 8, fontSize: 16, lineHeight: 24, textAlign: 'center', color: Colors.grey4 },
  button: { width: '100%', maxWidth: 320 },
});
