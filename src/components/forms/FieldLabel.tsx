/*
 * Draws a field's label, with a red asterisk nested in the same text so that it follows the last
 * word when the label wraps.
 */
import { StyleSheet } from 'react-native';

import { Colors } from '@/foundation/theme/Colors';

import { Text } from '../basics/Text';

export const FieldLabel = ({ text, required }: { text: string; required?: boolean }) => (
  <Text style={styles.label}>
    {text}
    {required ? <Text style={styles.required}> *</Text> : null}
  </Text>
);

const styles = StyleSheet.create({
  label: { fontSize: 15, color: Colors.black1 },
  required: { fontSize: 15, color: Colors.red },
});
