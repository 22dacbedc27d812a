/*
 * Shows a heading and the prize over a picture. The first "pt" in the message is written out, so
 * "50pt" becomes "50 point" and "50pts" becomes "50 points", and the result fills the {{POINTS}}
 * place of the translated sentence. A message without "pt" goes in as it is.
 */
import { ImageBackground, StyleSheet } from 'react-native';

import { Text } from '@/components/basics/Text';
import { I18n } from '@/foundation/texts/I18n';
import { Colors } from '@/foundation/theme/Colors';
import { Fonts } from '@/foundation/theme/Fonts';
import { Images } from '@/foundation/theme/Images';

import type { DialogContents } from './DialogContents';

/** The prize of the wheel game. */
export const WinGameSuccess = ({ data: { message } }: DialogContents['WinGameSuccess']) => (
  <ImageBackground source={Images.BackgroudGamePopup} imageStyle={styles.picture} style={styles.box}>
    <Text role="heading" style={styles.title}>
      {I18n.t('Congrats')}!
    </Text>
    <Text style={styles.prize}>
      {I18n.fill(I18n.t('You_have_won__'), { '{{POINTS}}': message.replace('pt', ' point') })}
    </Text>
  </ImageBackground>
);

/**
 * The negative top moves only the picture up; the texts stay centred in the box.
 */
const styles = StyleSheet.create({
  // The box has one size on every device, so its texts have too.
  box: { width: 272, height: 303, alignItems: 'center', justifyContent: 'center' },
  picture: { top: -40 },
  title: {
    marginBottom: 20,
    fontFamily: Fonts.Urbanist_SemiBold,
    fontSize: 24,
    color: Colors.primary,
  },
  prize: { fontSize: 16 },
});
