/*
 * Collects the credentials for a login and passes them up without signing anyone in. The mode
 * decides which texts, keyboard and pattern the name field uses, and whether a dial code stands
 * before it. Return in the name field, return in the password field and the login button all end
 * in the same `submit`, which calls the parent only with valid values. Biometrics bypass the form:
 * their credential goes straight to `onBiometrics`.
 */
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { ButtonSubmit, FieldLabel, FormInput, TouchableText } from '@/components';
import type { BiometricSensor } from '@/foundation/constants/BiometricSensor';
import type { CountryRecord } from '@/foundation/data/CountryRecord';
import type { BiometricCredential } from '@/foundation/helpers/SensitiveInfoStorageHelper';
import { Validations } from '@/foundation/helpers/Validations';
import { I18n } from '@/foundation/texts/I18n';
import { AppNavigator } from '@/navigation/AppNavigator';
import { ROUTE_NAMES } from '@/navigation/routeNames';

import { DialCodeBox } from '../DialCodeBox';
import { SignUpLine } from '../SignUpLine';
import { useCountry } from '../useCountry';
import { BiometricButton } from './BiometricButton';
import { LOGIN_MODES, type LoginMode } from './loginModes';
import { useDeveloperMode } from './useDeveloperMode';

interface Props {
  /** Set when a password lies behind it. */
  sensor?: BiometricSensor;
  /**
   * The country comes along in both modes, so the receiver also gets one with an e-mail address.
   */
  onSubmit: (credential: BiometricCredential, country: CountryRecord) => void;
  onBiometrics: (credential: BiometricCredential) => void;
}

/**
 * Returns true or the error text, as react-hook-form expects of a validator. It runs after the
 * required and pattern rules have passed, so their messages take precedence.
 */
const isUsername = (text: string) =>
  Validations.isValidUsername(text) || I18n.t('Please provide a valid email address or mobile number');

/** Name and password. The name is an e-mail address or a mobile number; whoever changes that begins anew. */
export const LoginForm = ({ sensor, onSubmit, onBiometrics }: Props) => {
  const [mode, setMode] = useState<LoginMode>('email');
  const { control, handleSubmit, getValues, setFocus, reset } = useForm<BiometricCredential>({
    mode: 'onBlur',
    defaultValues: { username: '', password: '' },
  });
  const { country, pickCountry } = useCountry();
  // The name is read when the taps are evaluated, not when the form renders, so what counts is the
  // text in the field at that moment.
  const countTap = useDeveloperMode(() => getValues('username'));
  const { label, switchTo, placeholder, keyboardType, pattern, patternMessage } = LOGIN_MODES[mode];
  // `handleSubmit` only builds a handler, hence the second call. With invalid fields the errors
  // are shown and `onSubmit` is not reached.
  const submit = () => void handleSubmit((credential) => onSubmit(credential, country))();

  // An address makes no sense as a number, so the name, the password and their errors are cleared
  // before the mode changes. The picked country is kept outside the form and survives: whoever
  // switches to e-mail and back finds it still selected.
  const switchMode = () => {
    reset();
    setMode(mode === 'email' ? 'mobile' : 'email');
  };

  // Both inputs have the mode in their key, so a switch mounts new ones instead of reusing a field
  // set up for the other keyboard and pattern. Return in the name field moves on to the password
  // while that is empty and submits once it is filled.
  return (
    <>
      <View style={styles.row}>
        <FieldLabel text={I18n.t(label)} required />
        <TouchableText role="link" text={I18n.t(switchTo)} onTapped={switchMode} style={styles.small} />
      </View>
      <View style={styles.username}>
        {mode === 'mobile' ? <DialCodeBox country={country} onTapped={pickCountry} /> : null}
        <FormInput
          key={mode}
          control={control}
          name="username"
          rules={{
            required: I18n.t('This_field_is_required'),
            pattern: { value: pattern, message: I18n.t(patternMessage) },
            validate: isUsername,
          }}
          aria-label={I18n.t(label)}
          placeholder={I18n.t(placeholder)}
          keyboardType={keyboardType}
          autoComplete="username"
          textContentType="username"
          autoCapitalize="none"
          autoCorrect={false}
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => (getValues('password') ? submit() : setFocus('password'))}
          containerStyle={styles.fill}
        />
      </View>
      <FormInput
        key={`password for ${mode}`}
        control={control}
        name="password"
        rules={{ required: I18n.t('This_field_is_required') }}
        label={I18n.t('Password')}
        placeholder={I18n.t('Enter_your_password')}
        required
        password
        isDisableTextSelection
        autoComplete="current-password"
        textContentType="password"
        autoCapitalize="none"
        returnKeyType="go"
        onSubmitEditing={submit}
        containerStyle={styles.password}
      />
      <TouchableText
        role="link"
        text={I18n.t('Forgot_your_password?')}
        onTapped={() => AppNavigator.navigate(ROUTE_NAMES.ONBOARDING_FORGOT_PASSWORD)}
        style={styles.small}
        containerStyle={styles.forgot}
      />
      <ButtonSubmit title={I18n.t('Login')} onTapped={submit} />
      {sensor ? <BiometricButton sensor={sensor} onRead={onBiometrics} /> : null}
      <View style={styles.signUp}>
        <SignUpLine onQuestionTapped={countTap} onSignUp={() => AppNavigator.navigate(ROUTE_NAMES.REGISTER)} />
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  username: { flexDirection: 'row', marginTop: 8 },
  password: { marginTop: 16 },
  small: { fontSize: 14 },
  forgot: { alignSelf: 'flex-end', paddingVertical: 8, marginBottom: 12 },
  signUp: { marginTop: 16 },
});
