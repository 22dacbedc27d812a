/*
 * Shows the seconds left in a line of text and calls `onEnd` when they run out.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';

import { I18n } from '@/foundation/texts/I18n';
import { Colors } from '@/foundation/theme/Colors';

import { Text } from '../basics/Text';

interface Props {
  seconds: number;
  onEnd: () => void;
}

/** Counts down from the seconds given. It keeps to the clock: a phone stops timers while the app is away. */
export const OTPResendCountdown = ({ seconds, onEnd }: Props) => {
  const [left, setLeft] = useState(seconds);
  // Calls the latest `onEnd` without making it a dependency, so a new function from the owner
  // doesn't restart the countdown.
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    const endsAt = Date.now() + seconds * 1000;
    const timer = setInterval(() => {
      // Rounded up, so 17.6 seconds left show as 18 and 0 appears only at the end. A late tick
      // would go below zero without the `Math.max`.
      const now = Math.max(0, Math.ceil((endsAt - Date.now()) / 1000));
      setLeft(now);
      if (now > 0) return;
      // Stopped before `end` is called, so the end is reported once.
      clearInterval(timer);
      end();
    }, 1000);
    return () => clearInterval(timer);
  }, [seconds]);

  return (
    <Text style={styles.line}>
      {I18n.t('Did_not_receive_the_code?')} <Text style={styles.resend}>{I18n.t('Resend_Code')}</Text> {I18n.t('in')}{' '}
      {left}s
    </Text>
  );
};

const styles = StyleSheet.create({
  line: { marginVertical: 24, fontSize: 16, textAlign: 'center' },
  resend: { fontSize: 16, color: Colors.grey2 },
});
