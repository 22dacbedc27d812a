/*
 * Draws a static notice that fills the screen: a white panel with a picture and a translated
 * heading, between two bands of the primary colour. It takes no props, keeps no state and offers
 * nothing to tap. The top safe-area inset sets the height of both bands, so the panel stays
 * centred.
 */
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Text } from '@/components/basics/Text';
import { normalize } from '@/foundation/helpers/DeviceHelper';
import { I18n } from '@/foundation/texts/I18n';
import { Colors } from '@/foundation/theme/Colors';
import { Fonts } from '@/foundation/theme/Fonts';
import { Images } from '@/foundation/theme/Images';

/** The service rests. Going back leads to where the person was. */
export const MaintenanceMode = () => {
  // `||` instead of `??` because an inset of 0 must fall back too; otherwise the bands would
  // vanish on screens without a notch.
  const edge = useSafeAreaInsets().top || normalize(16);
  return (
    <View style={[styles.page, { paddingVertical: edge }]}>
      <View style={styles.panel}>
        <Image source={Images.MaintenanceModeImage} resizeMode="contain" alt="" style={styles.picture} />
        <Text role="heading" style={styles.text}>
          {I18n.t('The Site Is Currently Down for Maintenance')}
        </Text>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.primary },
  panel: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.white },
  picture: { width: '80%', height: normalize(170) },
  text: {
    width: '80%',
    marginTop: normalize(10),
    textAlign: 'center',
    fontFamily: Fonts.Urbanist_Medium,
    fontSize: normalize(24),
    color: Colors.grey22,
  },
});
