/*
 * Runs a biometric request as soon as it appears and shows its progress as `PROCESSING`, `FAILED`
 * or `SUCCEED`. Depending on `dialogType` it either fetches a stored credential or stores the one
 * it was given; both ways end in `onAuthenSuccess` with that credential. A failure offers another
 * try. Success doesn't call `closeDialog` here, so closing is left to the receiver of the
 * credential.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ButtonSubmit } from '@/components/buttons/ButtonSubmit';
import { Text } from '@/components/basics/Text';
import { BiometricPromptDialogType } from '@/foundation/constants/BiometricPromptDialogType';
import { BiometricSensor } from '@/foundation/constants/BiometricSensor';
import { getErrorMessage } from '@/foundation/helpers/errors';
import { useDebouncer } from '@/foundation/hooks/useDebouncer';
import { I18n } from '@/foundation/texts/I18n';
import { Colors } from '@/foundation/theme/Colors';
import { Fonts } from '@/foundation/theme/Fonts';
import { ImageSvgs } from '@/foundation/theme/ImageSvgs';
import { useBiometricPrompt } from '@/store/auth/useBiometricPrompt';

import { AppDialog } from '../AppDialog';
import type { BiometricDialogProps } from './DialogContents';
import type { ClosableDialog } from './DialogOptions';

/**
 * The values double as keys of the text tables below, so a new state needs a text for each sensor
 * and in `UNKNOWN`.
 */
type State = 'PROCESSING' | 'FAILED' | 'SUCCEED';

const { FaceDectect, FingerPrint, CheckedSuccess } = ImageSvgs;

const SENSORS = {
  [BiometricSensor.FaceID]: {
    Icon: FaceDectect,
    PROCESSING: 'Face_ID_to_continue',
    FAILED: 'FaceID_failed',
    SUCCEED: 'FaceID_successful',
  },
  [BiometricSensor.TouchID]: {
    Icon: FingerPrint,
    PROCESSING: 'Place_your_finger_on_the_sensor_to_continue',
    FAILED: 'TouchID_failed',
    SUCCEED: 'TouchID_successful',
  },
};

/** Until the phone has told which sensor it has. */
const UNKNOWN = { Icon: undefined, PROCESSING: SENSORS['Touch ID'].PROCESSING, FAILED: '', SUCCEED: '' };

/** Long enough to read that it worked. */
const GO_ON_AFTER = 1500;

/** Stands on the screen while the phone asks for a finger or a face, and says what came of it. */
export const LoginBiometricDialog = ({
  data: { onAuthenSuccess, dialogType, data },
  closeDialog,
}: BiometricDialogProps & ClosableDialog) => {
  const [state, setState] = useState<State>('PROCESSING');
  const { availableSensor, promptAuthData, enableSecureAuthDataPrompt } = useBiometricPrompt();
  const { debounce } = useDebouncer({ delayTimeInMiliSeconds: GO_ON_AFTER });
  const isPrompt = dialogType === BiometricPromptDialogType.PROMPT;

  const ask = () => {
    // Storing yields no credential of its own to pass on, so the given `data` is returned in its
    // place. Without `data` there is nothing to store and no request starts, hence the optional
    // call below.
    const asked = isPrompt ? promptAuthData() : data && enableSecureAuthDataPrompt(data).then(() => data);
    // The failure handler is the second argument of `then`, so it handles a failed request but not
    // an error thrown by the success handler.
    asked?.then(
      (credential) => {
        setState('SUCCEED');
        // The success picture and text stand for 1500 ms before the caller goes on.
        debounce(() => onAuthenSuccess(credential));
      },
      (error: unknown) => {
        AppDialog.showToast(getErrorMessage(error));
        setState('FAILED');
      },
    );
  };
  // The effect event lets the effect run on mount alone, with an empty dependency list, and still
  // call the current `ask`.
  const begin = useEffectEvent(ask);
  useEffect(() => begin(), []);

  const tryAgain = () => {
    // Going back to `PROCESSING` first removes the retry button while the next request is under
    // way.
    setState('PROCESSING');
    ask();
  };

  // An empty text, as `UNKNOWN` has for a failure, draws no status line, though the retry button
  // still appears.
  const { Icon, ...texts } = availableSensor ? SENSORS[availableSensor] : UNKNOWN;
  const Shown = state === 'SUCCEED' ? CheckedSuccess : Icon;
  return (
    <View style={styles.dialog}>
      <Text role="heading" style={styles.title}>
        {I18n.t(isPrompt ? 'Login_with_biometric' : 'Input_your_biometric')}
      </Text>
      {Shown ? <Shown width={64} height={64} /> : null}
      {texts[state] ? (
        <Text role="status" style={[styles.text, state === 'FAILED' && styles.failed]}>
          {I18n.t(texts[state])}
        </Text>
      ) : null}
      {state === 'FAILED' ? (
        <ButtonSubmit title={I18n.t('Try_again')} onTapped={tryAgain} containerStyle={styles.button} />
      ) : null}
      <ButtonSubmit title="Cancel" onTapped={closeDialog} containerStyle={styles.button} outlet />
    </View>
  );
};

const styles = StyleSheet.create({
  dialog: { alignItems: 'center', padding: 24 },
  title: { marginBottom: 42, fontFamily: Fonts.Urbanist_SemiBold, fontSize: 17, textAlign: 'center' },
  text: { marginTop: 16, fontSize: 16, textAlign: 'center' },
  failed: { color: Colors.red },
  button: { width: '60%', marginTop: 24 },
});
