/*
 * Lets a person choose how to receive the code for a password reset. The chosen type is all that
 * is passed on to the next screen, so the contact field there starts empty and has to be filled in
 * by hand.
 */
import { StyleSheet } from 'react-native';

import { ForgotPasswordView, Text } from '@/components';
import { I18n } from '@/foundation/texts/I18n';
import { AppNavigator } from '@/navigation/AppNavigator';
import { ROUTE_NAMES } from '@/navigation/routeNames';

import { CodeChoice } from '../CodeChoice';

/** A forgotten password begins with where the code is to go. */
export const OnboardingForgotPasswordScreen = () => (
  <ForgotPasswordView title={I18n.t('Forgot_password')}>
    <Text style={styles.text}>
      {I18n.t('You_are_in_the_process_of_reset_your_password,_please_choose_how_to_receive_your_OTP_')}
    </Text>
    <CodeChoice onChosen={(type) => AppNavigator.navigate(ROUTE_NAMES.FORGOT_PASSWORD, { type })} />
  </ForgotPasswordView>
);

const styles = StyleSheet.create({
  text: { marginBottom: 32, fontSize: 16, lineHeight: 22 },
});
