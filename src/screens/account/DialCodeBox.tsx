/*
 * Shows a country's dial code in a tappable box; the caller holds the country and decides what a
 * tap does.
 */
import { StyleSheet } from 'react-native';

import { Pressable, Text } from '@/components';
import type { CountryRecord } from '@/foundation/data/CountryRecord';
import { Colors } from '@/foundation/theme/Colors';

/** Stands before a mobile number. */
export const DialCodeBox = ({ country, onTapped }: { country: CountryRecord; onTapped: () => void }) => (
  <Pressable onPress={onTapped} style={styles.box}>
    <Text numberOfLines={1} style={styles.code}>
      {country.field_dial_code}
    </Text>
  </Pressable>
);

/**
 * At the full width of 90, paddings and borders leave 76 for the code, which is cut short beyond
 * that.
 */
const styles = StyleSheet.create({
  box: {
    minWidth: 50,
    maxWidth: 90,
    paddingHorizontal: 6,
    height: 40,
    marginRight: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.grey1,
    borderRadius: 10,
    backgroundColor: Colors.grey6,
  },
  code: { fontSize: 16 },
});
