/*
 * Leads through entering a one-time code: boxes and countdown while the code is good, a request
 * for a new one once it has expired. The owner holds the code and does the work in `onSubmit`;
 * this view holds whether time ran out, the error and whether a call is under way. One button and
 * one `submit` serve both states.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { getErrorMessage } from '@/foundation/helpers/errors';
import { I18n } from '@/foundation/texts/I18n';
import { Colors } from '@/foundation/theme/Colors';

import { Text } from '../basics/Text';
import { ButtonSubmit } from '../buttons/ButtonSubmit';
import { CodeInput } from './CodeInput';
import { OTPResendCountdown } from './OTPResendCountdown';

const LENGTH = 6;

interface Props {
  title?: string;
  code: string;
  onChangeCode: (code: string) => void;
  /** Checks the code, or asks for a new one when the old one has expired. A rejection is shown under the boxes. */
  onSubmit: (isExpired: boolean) => Promise<unknown>;
  /**
   * Called when the countdown reaches its end, not when `otpWillExpireIn` is passed as 0.
   */
  onOTPExpired?: () => void;
  /** Seconds. A new value begins a new countdown, without one there is none, and 0 has expired. */
  otpWillExpireIn?: number;
  styleInput?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The six digits of a one-time code, how long they are still good for, and a new code afterwards. */
export const OTPView = ({
  title,
  code,
  onChangeCode,
  onSubmit,
  onOTPExpired,
  otpWillExpireIn,
  styleInput,
  containerStyle,
}: Props) => {
  // Set by the countdown, apart from the prop, because time can run out while the owner still
  // passes the same number.
  const [hasEnded, setHasEnded] = useState(false);
  const [error, setError] = useState('');
  const [isBusy, setIsBusy] = useState(false);
  const isExpired = hasEnded || otpWillExpireIn === 0;
  // A new code can be asked for with empty boxes, whereas checking one needs all six digits.
  const canSubmit = !isBusy && (isExpired || code.length === LENGTH);

  const change = (next: string) => {
    // Typing takes the old error away. That also turns `isWrong` false, so the next error can
    // focus the first box again.
    setError('');
    onChangeCode(next);
  };

  const expire = () => {
    setHasEnded(true);
    onOTPExpired?.();
  };

  const submit = () => {
    // The keyboard's submit key gets here without passing the button, so its `disabled` is not
    // enough to stop a short code or a second call.
    if (!canSubmit) return;
    if (isExpired) {
      change('');
      // Brings back the boxes and mounts a fresh countdown, even if the number of seconds is the
      // same as before. If the owner passes 0, the view stays expired until a new value comes.
      setHasEnded(false);
    }
    setIsBusy(true);
    // `isExpired` is still the value from this render, so the owner is told true for a resend
    // although `hasEnded` was just reset.
    onSubmit(isExpired)
      .catch((reason: unknown) => {
        // A refused code is emptied so that it can be typed anew, while the message stays until
        // the first change.
        onChangeCode('');
        setError(getErrorMessage(reason));
      })
      .finally(() => setIsBusy(false));
  };

  return (
    <View style={containerStyle}>
      {isExpired ? (
        <Text role="status" style={styles.text}>
          {I18n.t("Did_not_receive_the_code?_Click_'Resend'_below_to_receive_your_OTP")}
        </Text>
      ) : (
        <>
          {title ? <Text style={styles.text}>{title}</Text> : null}
          <CodeInput
            length={LENGTH}
            code={code}
            onChangeCode={change}
            onSubmit={submit}
            isWrong={!!error}
            styleInput={styleInput}
          />
          {error ? (
            <Text role="alert" aria-live="polite" style={styles.error}>
              {error}
            </Text>
          ) : null}
          {otpWillExpireIn ? (
            <OTPResendCountdown key={otpWillExpireIn} seconds={otpWillExpireIn} onEnd={expire} />
          ) : null}
        </>
      )}
      <ButtonSubmit
        title={I18n.t(isExpired ? 'Resend' : 'Submit')}
        disabled={!canSubmit}
        onTapped={submit}
        containerStyle={styles.button}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  text: { fontSize: 16 },
  error: { marginVertical: 24, fontSize: 12, lineHeight: 18, color: Colors.red, textAlign: 'center' },
  button: { marginTop: 24 },
});
