/*
 * Offers the ways into the app: password, biometrics, a social account or a guest visit. The first
 * three go through `useSignIn` and share one result callback, which navigates on success and
 * otherwise may set the error shown above the form. Each of them clears the previous error before
 * it starts. The guest entry has its own hook and takes no part in this.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AuthenticationView, FormScroll, Text, TouchableText } from '@/components';
import { StyleUtils } from '@/foundation/helpers/StyleUtils';
import { settings } from '@/foundation/settings';
import { I18n } from '@/foundation/texts/I18n';
import { Colors } from '@/foundation/theme/Colors';
import { Images } from '@/foundation/theme/Images';
import type { ROUTE_NAMES } from '@/navigation/routeNames';
import type { ScreenProps } from '@/navigation/routeParams';
import { needNavigateAfterAuthenticated } from '@/store/app/actions';
import { useBiometricPrompt } from '@/store/auth/useBiometricPrompt';
import { useGuestEntry } from '@/store/auth/useGuestEntry';
import { useSignIn } from '@/store/auth/useSignIn';
import { useAction } from '@/store/hooks';

import { BandGreeting } from '../BandGreeting';
import { ErrorBox } from './ErrorBox';
import { LoginForm } from './LoginForm';
import { SocialButtons } from './SocialButtons';
import { useLoginResult } from './useLoginResult';

/**
 * Defined outside the screen so that it stays the same component across renders. Created inside,
 * it would be a new type each time and React would mount the header anew.
 */
const Greeting = () => (
  <BandGreeting logo={Images.logo_app_dark_horizontal} title={I18n.t('Hello_Tavmie!')} isInCapitals />
);

export const LoginScreen = ({ route: { params } }: ScreenProps<typeof ROUTE_NAMES.LOGIN>) => {
  const [error, setError] = useState('');
  const enterAsGuest = useGuestEntry();
  const biometrics = useBiometricPrompt();
  // The result callback needs the biometric state to decide whether to suggest the setup, and
  // `setError` to put its message on this screen.
  const { signInByPassword, signInByBiometrics, signInSocially } = useSignIn(useLoginResult(biometrics, setError));
  // The function is passed as it is, since `useFocusEffect` runs its effect again whenever it is
  // given a different one.
  useFocusEffect(StyleUtils.setStatusBarLight);

  // Where a guest was going when the sign-in came in between.
  const store = useAction({ needNavigateAfterAuthenticated });
  // Redirect data counts only together with `needRedirect`; without that flag nothing is stored.
  const target = params?.needRedirect ? params.redirectData : undefined;
  useEffect(() => {
    if (target) store.needNavigateAfterAuthenticated(target);
  }, [store, target]);

  // Wraps a sign-in so that the old error disappears before the new attempt. The type parameter
  // carries the arguments through unchanged: wrapped around `signInByPassword`, the result still
  // takes a credential and a country, while `signInSocially` keeps its provider.
  const afresh =
    <Way extends unknown[]>(signIn: (...way: Way) => unknown) =>
    (...way: Way) => {
      setError('');
      signIn(...way);
    };

  // The biometric button needs stored credentials as well as a sensor. If either is lacking, the
  // form gets undefined and leaves the button out.
  return (
    <AuthenticationView HeaderCustom={Greeting}>
      <FormScroll>
        {error ? <ErrorBox text={error} /> : null}
        <LoginForm
          sensor={biometrics.isAuthDataAvailable ? biometrics.availableSensor : undefined}
          onSubmit={afresh(signInByPassword)}
          onBiometrics={afresh(signInByBiometrics)}
        />
        <View style={styles.divider}>
          <View style={styles.line} />
          <Text style={styles.or}>{I18n.t('or_Continue_with')}</Text>
          <View style={styles.line} />
        </View>
        <SocialButtons onTapped={afresh(signInSocially)} />
        <TouchableText
          role="link"
          text={I18n.t('Continue_as_guest')}
          onTapped={enterAsGuest}
          containerStyle={styles.guest}
        />
        <Text style={styles.version}>{`${settings.APP_NAME} v${settings.VERSION_NAME}`}</Text>
      </FormScroll>
    </AuthenticationView>
  );
};

const styles = StyleSheet.create({
  divider: { flexDirection: 'row', alignItems: 'center', gap: 12, marginVertical: 20 },
  line: { flex: 1, height: 1, backgroundColor: Colors.grey1 },
  or: { fontSize: 14, color: Colors.black2 },
  guest: { alignSelf: 'center', marginTop: 20, padding: 4 },
  version: { marginTop: 12, fontSize: 12, color: Colors.black2, textAlign: 'center' },
});
