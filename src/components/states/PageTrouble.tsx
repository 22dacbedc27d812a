import { StyleSheet, View } from 'react-native';

import { I18n } from '@/foundation/texts/I18n';
import { Colors } from '@/foundation/theme/Colors';

import { TouchableText } from '../basics/TouchableText';
import { LoadProblem } from './LoadProblem';

interface Props {
  onRetry: () => void;
  onBack: () => void;
}

/** Stands where a page should be that doesn't come: it can be asked for again, or left. */
export const PageTrouble = ({ onRetry, onBack }: Props) => (
  <View style={styles.page}>
    <LoadProblem message={I18n.t('There_may_be_a_problem_with_the_server__Please_try_again!')} onRetry={onRetry} />
    <TouchableText text={I18n.t('Back')} onTapped={onBack} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.white },
});
