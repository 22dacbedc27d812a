/*
 * Shows an error text beside a warning icon in a red frame. The alert role and the polite live
 * region let a screen reader announce the text without cutting off what it is saying.
 */
import { Image, StyleSheet, View } from 'react-native';

import { Text } from '@/components';
import { Colors } from '@/foundation/theme/Colors';
import { Images } from '@/foundation/theme/Images';

export const ErrorBox = ({ text }: { text: string }) => (
  <View role="alert" aria-live="polite" style={styles.box}>
    <Image source={Images.icon_warning} style={styles.icon} />
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginBottom: 16,
    padding: 12,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: Colors.red,
  },
  icon: { width: 20, height: 20 },
  text: { flex: 1, fontSize: 14, color: Colors.red },
});
