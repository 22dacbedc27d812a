/*
 * Takes a new password twice and sends it together with the data the code check gave back. The
 * keyboard's submit and the button share one handler, which reaches the store action only when the
 * fields are valid. The outcome comes back to `finish`, which either shows the error or confirms
 * the reset and leads to the login.
 */
import { useForm } from 'react-hook-form';
import { StyleSheet } from 'react-native';

import { ButtonSubmit, ForgotPasswordView } from '@/components';
import { I18n } from '@/foundation/texts/I18n';
import { AppDialog } from '@/navigation/AppDialog';
import { AppNavigator } from '@/navigation/AppNavigator';
import { ROUTE_NAMES } from '@/navigation/routeNames';
import type { ScreenProps } from '@/navigation/routeParams';
import { resetPasswordRequest } from '@/store/account/actions';
import { useAction } from '@/store/hooks';

import { type NewPassword, NewPasswordFields } from '../NewPasswordFields';

/**
 * Needs nothing from the screen, so it lives outside the component and is handed over as the
 * callback unchanged. A failure without a message shows nothing and leaves the form open.
 */
const finish = (isDone: boolean, message?: string) => {
  if (!isDone) {
    if (message) AppDialog.showDialogError({ message });
    return;
  }
  AppDialog.showDialogInfo({
    title: I18n.t('Your_password_has_been_reset'),
    message: I18n.t('Please_keep_new_password_in_a_safe_place'),
    titleButton: I18n.t('Back_to_Login'),
    onTappedButton(close) {
      close();
      // The dialog is closed before the navigation stacks are replaced.
      AppNavigator.replaceAllStack(ROUTE_NAMES.AUTHENTICATE_STACK, { screen: ROUTE_NAMES.LOGIN });
    },
  });
};

/** The end of a recovery: what the code was answered with authorizes the new password. */
export const ResetPasswordScreen = ({ route: { params } }: ScreenProps<typeof ROUTE_NAMES.RESET_PASSWORD>) => {
  const send = useAction({ resetPasswordRequest });
  const form = useForm<NewPassword>({ mode: 'onBlur', defaultValues: { pass: '', pass_confirm: '' } });
  const submit = form.handleSubmit((password) =>
    send.resetPasswordRequest({ ...password, data: params.data, callback: finish }),
  );
  return (
    <ForgotPasswordView title={I18n.t('Reset_password')}>
      <NewPasswordFields form={form} onSubmit={() => void submit()} />
      <ButtonSubmit title={I18n.t('Submit')} onTapped={() => void submit()} containerStyle={styles.button} />
    </ForgotPasswordView>
  );
};

const styles = StyleSheet.create({ button: { marginTop: 32 } });
