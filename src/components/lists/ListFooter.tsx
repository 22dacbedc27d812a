import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Colors } from '@/foundation/theme/Colors';

import { LoadProblem } from '../states/LoadProblem';

interface Props {
  isLoading: boolean;
  problem?: string;
  onRetry: () => void;
}

/** The foot of a list that loads in pages. Its height never changes: a list that grows would ask for the page again. */
export const ListFooter = ({ isLoading, problem, onRetry }: Props) => (
  <View style={styles.foot}>
    {isLoading ? <ActivityIndicator color={Colors.primary} /> : null}
    {problem && !isLoading ? <LoadProblem message={problem} onRetry={onRetry} /> : null}
  </View>
);

const styles = StyleSheet.create({ foot: { height: 120, justifyContent: 'center' } });
