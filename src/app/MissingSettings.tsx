import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/basics/Text';
import type { SettingName } from '@/foundation/settings';
import { Colors } from '@/foundation/theme/Colors';

/** What a developer sees who built the app without a setting that it can't do without. */
export const MissingSettings = ({ names }: { names: SettingName[] }) => (
  <View style={styles.page}>
    <Text style={styles.text}>
      {`This build lacks ${names.join(', ')}. Add ${names.length > 1 ? 'them' : 'it'} to .env (.env.example tells what each is for) and build again.`}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', padding: 24, backgroundColor: Colors.white },
  text: { fontSize: 16, lineHeight: 24 },
});
