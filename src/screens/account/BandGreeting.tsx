/*
 * Draws a centred greeting: a logo, a heading and a translated line that invites people to log in
 * or sign up. The caller picks the logo and the title, while the line below them is fixed.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';

import { Text } from '@/components';
import { I18n } from '@/foundation/texts/I18n';
import { Colors } from '@/foundation/theme/Colors';
import { Fonts } from '@/foundation/theme/Fonts';

interface Props {
  logo: ImageSourcePropType;
  title: string;
  /**
   * Changes only the look of the title, through its style; the string itself stays as given.
   */
  isInCapitals?: boolean;
}

/** What the band above a sign-in says. */
export const BandGreeting = ({ logo, title, isInCapitals }: Props) => (
  <View style={styles.greeting}>
    <Image source={logo} resizeMode="contain" style={styles.logo} />
    <Text role="heading" style={[styles.title, isInCapitals && styles.capitals]}>
      {title}
    </Text>
    <Text style={styles.text}>{I18n.t('Login_or_sign_up_to_enjoy_exclusive_rewards')}</Text>
  </View>
);

const styles = StyleSheet.create({
  greeting: { alignItems: 'center', paddingHorizontal: 16 },
  logo: { width: 200, height: 80 },
  title: { marginTop: 12, fontFamily: Fonts.Urbanist_Bold, fontSize: 24, color: Colors.white },
  capitals: { textTransform: 'uppercase' },
  text: { marginTop: 4, fontSize: 14, color: Colors.white, textAlign: 'center' },
});
