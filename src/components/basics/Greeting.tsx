/*
 * Draws the logo above a translated heading, both centred. It takes its height from the parent
 * through `flex: 1`, so the parent needs a height of its own to share out.
 */
import { Image, StyleSheet, View } from 'react-native';

import { I18n } from '@/foundation/texts/I18n';
import { Colors } from '@/foundation/theme/Colors';
import { Fonts } from '@/foundation/theme/Fonts';
import { Images } from '@/foundation/theme/Images';

import { Text } from './Text';

/** The logo with its greeting, in the middle of the room that is left. */
export const Greeting = () => (
  <View style={styles.greeting}>
    <Image source={Images.logo_app_dark_horizontal} resizeMode="contain" style={styles.logo} />
    <Text role="heading" style={styles.title}>
      {I18n.t('HELLO_WE_HOPE_YOU_RE_HUNGRY')}
    </Text>
  </View>
);

/**
 * The logo is fitted into 200 by 80 without distortion, and the heading wraps at 320 however wide
 * the page is.
 */
const styles = StyleSheet.create({
  greeting: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24 },
  logo: { width: 200, height: 80 },
  title: {
    maxWidth: 320,
    fontFamily: Fonts.Urbanist_Bold,
    fontSize: 40,
    lineHeight: 46,
    textAlign: 'center',
    color: Colors.primary,
  },
});
