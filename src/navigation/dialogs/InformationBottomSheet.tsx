/*
 * Shows a short message beside a picture and goes away by itself, as it has no button. The `alert`
 * role lets screen readers announce it.
 */
import { Image, StyleSheet, View } from 'react-native';

import { Text } from '@/components/basics/Text';
import { Images } from '@/foundation/theme/Images';

import type { DialogContents } from './DialogContents';
import type { ClosableDialog } from './DialogOptions';
import { useSelfClosing } from './useSelfClosing';

export const InformationBottomSheet = ({
  description,
  closeDialog,
}: DialogContents['InformationBottomSheet'] & ClosableDialog) => {
  // Gets the close of this very dialog, so its expiry leaves a dialog opened later untouched.
  useSelfClosing(closeDialog);
  return (
    <View role="alert" style={styles.notice}>
      <Image source={Images.logo_app_pending} resizeMode="contain" style={styles.picture} />
      <Text style={styles.description}>{description}</Text>
    </View>
  );
};

const styles = StyleSheet.create({
  notice: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 20, paddingVertical: 16 },
  picture: { width: 50, height: 28, marginRight: 17 },
  description: { flex: 1, fontSize: 13 },
});
