/*
 * Shows the picture sources as translated rows with a Cancel row beneath, which calls
 * `closeDialog`. It holds no state and hands no result back.
 */
import { StyleSheet, View } from 'react-native';

import { TouchableText } from '@/components/basics/TouchableText';
import { Text } from '@/components/basics/Text';
import { I18n } from '@/foundation/texts/I18n';
import { Colors } from '@/foundation/theme/Colors';
import { Fonts } from '@/foundation/theme/Fonts';

import type { ClosableDialog } from './DialogOptions';

/** Names where a picture can come from. */
export const ImagePickerSheet = ({ closeDialog }: ClosableDialog) => (
  <View style={styles.sheet}>
    <Text style={styles.row}>{I18n.t('Take a picture')}</Text>
    <Text style={styles.row}>{I18n.t('Select from gallery')}</Text>
    <TouchableText text={I18n.t('Cancel')} onTapped={closeDialog} style={[styles.row, styles.cancel]} />
  </View>
);

/**
 * `gap` spaces the rows, so they need no margins. `cancel` follows `row` in the style list, so its
 * red replaces the dark text colour.
 */
const styles = StyleSheet.create({
  sheet: { gap: 24, paddingHorizontal: 20, paddingBottom: 20 },
  row: { fontFamily: Fonts.Urbanist_SemiBold, fontSize: 14, color: Colors.black1 },
  cancel: { color: Colors.red1, textDecorationLine: 'none' },
});
