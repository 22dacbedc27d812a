/*
 * Offers email and SMS as the two channels and hands the chosen one to the caller. It requests no
 * code and keeps no state, so what follows a tap is up to `onChosen`.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { ButtonSubmit, Text } from '@/components';
import type { OtpChannel } from '@/foundation/records/account';
import { I18n } from '@/foundation/texts/I18n';
import { Colors } from '@/foundation/theme/Colors';

interface Props {
  onChosen: (channel: OtpChannel) => void;
  /**
   * Goes to both buttons alike, as does the text style.
   */
  buttonStyle?: StyleProp<ViewStyle>;
  buttonTextStyle?: StyleProp<TextStyle>;
  /** Of the word and the lines between the buttons. */
  color?: string;
}

/** Where a one-time code is to go. */
export const CodeChoice = ({ onChosen, buttonStyle, buttonTextStyle, color = Colors.black2 }: Props) => (
  <View>
    <ButtonSubmit
      title={I18n.t('OTP_code_will_be_sent_to_email')}
      onTapped={() => onChosen('email')}
      containerStyle={buttonStyle}
      textStyle={buttonTextStyle}
    />
    <View style={styles.divider}>
      <View style={[styles.line, { backgroundColor: color }]} />
      <Text style={{ color }}>or</Text>
      <View style={[styles.line, { backgroundColor: color }]} />
    </View>
    <ButtonSubmit
      title={I18n.t('OTP_code_will_be_sent_to_mobile_no')}
      onTapped={() => onChosen('sms')}
      containerStyle={buttonStyle}
      textStyle={buttonTextStyle}
    />
  </View>
);

/**
 * Both lines take an equal share of the free width, which keeps the word in the middle; the
 * opacity makes them fainter than the word although they have its colour.
 */
const styles = StyleSheet.create({
  divider: { flexDirection: 'row', alignItems: 'center', gap: 12, marginVertical: 16 },
  line: { flex: 1, height: 1, opacity: 0.4 },
});
