/*
 * Shows a fingerprint or a face button and opens the biometric login dialog when it is pressed.
 * The button reads no credential itself: it hands `onRead` to the dialog, which is where the
 * credential comes from.
 */
import { Image, StyleSheet } from 'react-native';

import { Pressable } from '@/components';
import { BiometricPromptDialogType } from '@/foundation/constants/BiometricPromptDialogType';
import { BiometricSensor } from '@/foundation/constants/BiometricSensor';
import type { BiometricCredential } from '@/foundation/helpers/SensitiveInfoStorageHelper';
import { I18n } from '@/foundation/texts/I18n';
import { Images } from '@/foundation/theme/Images';
import { AppDialog } from '@/navigation/AppDialog';

interface Props {
  sensor: BiometricSensor;
  onRead: (credential: BiometricCredential) => void;
}

export const BiometricButton = ({ sensor, onRead }: Props) => {
  // TouchID is the one sensor shown as a fingerprint. Every other value gets the face icon and the
  // matching spoken label, so both follow from this one flag.
  const isFinger = sensor === BiometricSensor.TouchID;
  return (
    <Pressable
      aria-label={I18n.t(isFinger ? 'Sign_in_with_fingerprint' : 'Sign_in_with_face')}
      onPress={() => AppDialog.showLoginBiometric(onRead, BiometricPromptDialogType.PROMPT)}
      style={styles.button}
    >
      <Image source={isFinger ? Images.icon_fingerprint : Images.icon_face} style={styles.icon} />
    </Pressable>
  );
};

const styles = StyleSheet.create({
  button: { alignSelf: 'center', marginTop: 16, padding: 4 },
  icon: { width: 40, height: 40 },
});
