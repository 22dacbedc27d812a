/*
 * Tells a guest that an account is needed and offers login or registration. Both lead into the
 * authentication stack, but differently: login replaces the current stack, while registration is
 * navigated to from here. The screen keeps no state and passes no redirect target along.
 */
import { StyleSheet, View } from 'react-native';

import { AuthenticationView, ButtonSubmit, Text } from '@/components';
import { I18n } from '@/foundation/texts/I18n';
import { Fonts } from '@/foundation/theme/Fonts';
import { Images } from '@/foundation/theme/Images';
import { AppNavigator } from '@/navigation/AppNavigator';
import { ROUTE_NAMES } from '@/navigation/routeNames';

import { BandGreeting } from '../BandGreeting';
import { SignUpLine } from '../SignUpLine';

const { AUTHENTICATE_STACK, LOGIN, REGISTER } = ROUTE_NAMES;

/**
 * Kept at module level so that the header is the same component on every render.
 */
const Greeting = () => <BandGreeting logo={Images.logo_app_light_horizontal_gif} title={I18n.t('Hello_Again!')} />;

/** Where a guest lands who asks for something that needs an account. */
export const RequireLoginScreen = () => (
  <AuthenticationView HeaderCustom={Greeting} showButtonBack>
    <View style={styles.content}>
      <Text role="heading" aria-level={2} style={styles.welcome}>
        {I18n.t('Welcome,_Guest!')}
      </Text>
      <Text style={styles.text}>{I18n.t('You_need_an_account_to_continue!')}</Text>
      <ButtonSubmit
        title={I18n.t('Login')}
        onTapped={() => AppNavigator.replaceStack(AUTHENTICATE_STACK, { screen: LOGIN })}
        containerStyle={styles.button}
      />
      <SignUpLine onSignUp={() => AppNavigator.navigate(AUTHENTICATE_STACK, { screen: REGISTER })} />
    </View>
  </AuthenticationView>
);

/**
 * The column fills a narrow screen and stops growing at 520. In a parent 400 wide it takes all
 * 400, with 368 left between the paddings; in one 800 wide it is 520 and centred.
 */
const styles = StyleSheet.create({
  content: { width: '100%', maxWidth: 520, alignSelf: 'center', paddingHorizontal: 16 },
  welcome: { fontFamily: Fonts.Urbanist_SemiBold, fontSize: 20, textAlign: 'center' },
  text: { marginTop: 8, fontSize: 16, textAlign: 'center' },
  button: { marginTop: 32, marginBottom: 16 },
});
