import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { ButtonSubmit } from '@/components/buttons/ButtonSubmit';
import { Text } from '@/components/basics/Text';
import { I18n } from '@/foundation/texts/I18n';
import { Colors } from '@/foundation/theme/Colors';
import { Fonts } from '@/foundation/theme/Fonts';
import { Offline } from '@/foundation/theme/icons/Offline';
import { hardwareBack } from '@/platform/hardwareBack';

interface Props {
  isConnected: boolean;
  onReload: () => void;
}

/** Nobody sees the screens below, so the back key leaves the app instead of them. */
const leaveApp = () => {
  hardwareBack.exitApp();
  return true;
};

/** Covers the app from the moment the network is lost until the person goes on. */
export const OfflinePage = ({ isConnected, onReload }: Props) => {
  useEffect(() => hardwareBack.onPress(leaveApp), []);
  return (
    <View role="alert" style={styles.page}>
      <Offline />
      <Text style={styles.text}>{I18n.t('Services_will_be_back_online_as_soon_as_possible')}</Text>
      <ButtonSubmit title="Reload" disabled={!isConnected} onTapped={onReload} containerStyle={styles.button} />
    </View>
  );
};

const styles = StyleSheet.create({
  page: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 40,
    backgroundColor: Colors.white,
  },
  text: {
    maxWidth: 320,
    marginTop: 32,
    marginBottom: 53,
    textAlign: 'center',
    fontFamily: Fonts.Urbanist_SemiBold,
    fontSize: 16,
    color: Colors.grey4,
  },
  button: { paddingHorizontal: 46 },
});
