/*
 * Requests a one-time code for a forgotten password, sent to an e-mail address or a mobile number.
 * The route's `type` fixes the variant, which decides the label, the keyboard, the error text and
 * the contact field that is filled. A valid submit goes to the store action, and its callback
 * either shows an error or opens the code screen with the reply. That screen is given a callback
 * of its own, which opens the password reset with whatever the code check returned.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { ButtonSubmit, FieldLabel, ForgotPasswordView, FormInput } from '@/components';
import { withDialCode } from '@/foundation/helpers/contactOf';
import { StyleUtils } from '@/foundation/helpers/StyleUtils';
import { Validations } from '@/foundation/helpers/Validations';
import { I18n } from '@/foundation/texts/I18n';
import { AppDialog } from '@/navigation/AppDialog';
import { AppNavigator } from '@/navigation/AppNavigator';
import { ROUTE_NAMES } from '@/navigation/routeNames';
import type { ScreenProps } from '@/navigation/routeParams';
import { forgotPasswordRequest } from '@/store/account/actions';
import { useAction } from '@/store/hooks';

import { DialCodeBox } from '../DialCodeBox';
import { useCountry } from '../useCountry';

/** The code screen opens once the loading overlay has gone. */
const OPEN_AFTER = 500;

export const ForgotPasswordScreen = ({ route: { params } }: ScreenProps<typeof ROUTE_NAMES.FORGOT_PASSWORD>) => {
  // Any type other than 'sms' is treated as e-mail.
  const isSms = params.type === 'sms';
  const { country, pickCountry } = useCountry();
  const send = useAction({ forgotPasswordRequest });
  // A value handed over by the route prefills the field; without one it starts empty. The first
  // check of the field comes when it loses focus.
  const { control, handleSubmit } = useForm({ mode: 'onBlur', defaultValues: { username: params.value ?? '' } });
  useFocusEffect(StyleUtils.setStatusBarDark);

  const submit = handleSubmit(({ username }) => {
    // Just one of the two fields carries the contact and the other is an empty string. The dial
    // code is joined on here, so the form itself holds the number as typed.
    const contact = isSms ? { email: '', phone: withDialCode(username, country) } : { email: username, phone: '' };
    send.forgotPasswordRequest({
      ...contact,
      callback(dataRequest, message) {
        // Without request data there is nothing to verify, so the person stays on the form. A
        // failure that brings no message ends without a dialog.
        if (!dataRequest) {
          if (message) AppDialog.showDialogError({ message });
          return;
        }
        const open = () =>
          AppNavigator.navigate(ROUTE_NAMES.VERIFY_OTP, {
            title: I18n.t('Forgot_password'),
            verifyType: isSms ? 'sms' : 'email',
            dataRequest,
            callbackSuccess: (reply) => AppNavigator.navigate(ROUTE_NAMES.RESET_PASSWORD, reply),
          });
        setTimeout(open, OPEN_AFTER);
      },
    });
  });

  // The validator below returns true for a good name and this text for a bad one, which
  // react-hook-form takes as the error message.
  const wrong = I18n.t(isSms ? 'Please provide a valid mobile number' : 'Please provide a valid email address');
  return (
    <ForgotPasswordView title={I18n.t('Forgot_password')}>
      {isSms ? <FieldLabel text={I18n.t('Mobile_no_')} required /> : null}
      <View style={[styles.row, isSms && styles.underLabel]}>
        {isSms ? <DialCodeBox country={country} onTapped={pickCountry} /> : null}
        <FormInput
          control={control}
          name="username"
          rules={{
            required: I18n.t('This_field_is_required'),
            validate: (text) => Validations.isValidUsername(text) || wrong,
          }}
          {...(isSms ? { 'aria-label': I18n.t('Mobile_no_') } : { label: I18n.t('Email') })}
          placeholder={I18n.t(isSms ? 'Enter_your_mobile_no_' : 'Enter_your_Email')}
          keyboardType={isSms ? 'phone-pad' : 'email-address'}
          autoComplete={isSms ? 'tel' : 'email'}
          textContentType={isSms ? 'telephoneNumber' : 'emailAddress'}
          autoCapitalize="none"
          autoCorrect={false}
          returnKeyType="send"
          onSubmitEditing={() => void submit()}
          containerStyle={styles.fill}
        />
      </View>
      <ButtonSubmit title={I18n.t('Submit')} onTapped={() => void submit()} containerStyle={styles.button} />
    </ForgotPasswordView>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  row: { flexDirection: 'row' },
  underLabel: { marginTop: 8 },
  button: { marginTop: 32 },
});
