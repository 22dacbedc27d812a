/*
 * Serves two phases of an account: waiting for its one-time code, with a choice of channel, or
 * verified, with a button to the login. The route params decide which one shows. Choosing a
 * channel opens the code screen and hands it `callbackSuccess`, which leads a new registration
 * back here as verified and anyone else to the login.
 */
import { Image, StyleSheet, View } from 'react-native';

import { AuthenticationView, ButtonSubmit, Text } from '@/components';
import { AppsflyerHelper } from '@/foundation/helpers/AppsflyerHelper';
import type { OtpChannel } from '@/foundation/records/account';
import { I18n } from '@/foundation/texts/I18n';
import { Colors } from '@/foundation/theme/Colors';
import { Fonts } from '@/foundation/theme/Fonts';
import { Images } from '@/foundation/theme/Images';
import type { CreatedAccountRouteParams } from '@/foundation/records/accountRoutes';
import { AppNavigator } from '@/navigation/AppNavigator';
import { ROUTE_NAMES } from '@/navigation/routeNames';
import type { ScreenProps } from '@/navigation/routeParams';

import { CodeChoice } from '../CodeChoice';

/**
 * Kept at module level so that it stays the same component; made inside the screen, it would be a
 * new type at each render and mount afresh.
 */
const Logo = () => <Image source={Images.logo_app_light_horizontal} resizeMode="contain" style={styles.logo} />;

/**
 * A string pattern replaces just the first space: 'One two three' breaks after 'One' and keeps the
 * rest together. A text without a space stays on one line.
 */
const inTwoLines = (text: string) => text.replace(' ', '\n');

/**
 * Gives the title, then the text. Verified is checked first and wins when both flags are set; with
 * neither flag, the texts for a new account apply.
 */
const textsOf = ({ isAccountVerified, isAccountCreated }: CreatedAccountRouteParams) => {
  if (isAccountVerified) {
    return [inTwoLines(I18n.t('Account_Verified!')), I18n.t('Thank_you_for_registering_with_TAV__Enjoy')];
  }
  if (isAccountCreated) {
    const text = 'Account_Created_Successfully__Account_has_not_been_verified__Please_verify_to_continue_';
    return [I18n.t('Hello_Again!'), I18n.t(text)];
  }
  const text = 'Thank_you_for_registering_with_TAV__Please_verify_your_account_to_continue_using_other_features_';
  return [inTwoLines(I18n.t('Account_Created!')), I18n.t(text)];
};

const goToLogin = () => AppNavigator.replaceStack(ROUTE_NAMES.AUTHENTICATE_STACK, { screen: ROUTE_NAMES.LOGIN });

/** An account that waits for its one-time code, or that has just been verified. */
export const CreatedAccountScreen = ({ route: { params, key } }: ScreenProps<typeof ROUTE_NAMES.CREATED_ACCOUNT>) => {
  const { isAccountVerified, goFromRegisterAccount, data } = params;
  const [title, text] = textsOf(params);

  const callbackSuccess = () => {
    // Ends here for an account that didn't come from registering, so no registration is reported
    // for it.
    if (!goFromRegisterAccount) return goToLogin();
    AppsflyerHelper.triggerUserRegister('password');
    // This very screen again: the code that was used up is not to be come back to.
    AppNavigator.navigate(ROUTE_NAMES.CREATED_ACCOUNT, { isAccountVerified: true }, key);
  };
  const verify = (verifyType: OtpChannel) => {
    // Without the account's data there is nothing to hand to the code screen, so a tap does
    // nothing.
    if (!data) return;
    // A copy, which leaves the route params untouched; the flag comes last and so overrides a
    // field of the same name in `data`.
    const dataRequest = { ...data, goFromRegisterAccount };
    AppNavigator.navigate(ROUTE_NAMES.VERIFY_OTP, { verifyType, dataRequest, callbackSuccess });
  };

  return (
    <AuthenticationView HeaderCustom={Logo} contentStyle={styles.sheet}>
      <View style={styles.content}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.text}>{text}</Text>
        {isAccountVerified ? (
          <ButtonSubmit
            title={I18n.t('Login')}
            onTapped={goToLogin}
            containerStyle={styles.button}
            textStyle={styles.buttonText}
          />
        ) : (
          <CodeChoice
            onChosen={verify}
            buttonStyle={styles.button}
            buttonTextStyle={styles.buttonText}
            color={Colors.white}
          />
        )}
      </View>
    </AuthenticationView>
  );
};

/**
 * The buttons turn the sheet's colours round, with primary text on white, so that they stand out
 * from the primary background.
 */
const styles = StyleSheet.create({
  logo: { width: 127, height: 66 },
  sheet: { backgroundColor: Colors.primary },
  content: { width: '100%', maxWidth: 520, alignSelf: 'center', paddingHorizontal: 24 },
  title: { fontFamily: Fonts.Urbanist_Bold, fontSize: 40, lineHeight: 46, color: Colors.white },
  text: { marginTop: 16, marginBottom: 40, fontSize: 16, lineHeight: 22, color: Colors.white },
  button: { backgroundColor: Colors.white },
  buttonText: { color: Colors.primary },
});
