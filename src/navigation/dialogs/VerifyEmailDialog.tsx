/*
 * Tells that a verification mail is on its way and then moves on without a tap. Mounting starts a
 * timer, and when it ends the dialog is closed and the login screen opened.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/basics/Text';
import { I18n } from '@/foundation/texts/I18n';
import { Colors } from '@/foundation/theme/Colors';
import { Fonts } from '@/foundation/theme/Fonts';

import { AppNavigator } from '../AppNavigator';
import { ROUTE_NAMES } from '../routeNames';
import type { ClosableDialog } from './DialogOptions';

const READING_TIME = 5000;

/** Leads to the login screen after a while, also when it was closed before. */
export const VerifyEmailDialog = ({ closeDialog }: ClosableDialog) => {
  // No cleanup is returned, so the timer outlives the dialog and still leads to the login screen
  // after an early close. closeDialog should stay the same function between renders, since a new
  // one would start a second timer.
  useEffect(() => {
    setTimeout(() => {
      closeDialog();
      AppNavigator.navigate(ROUTE_NAMES.LOGIN);
    }, READING_TIME);
  }, [closeDialog]);
  return (
    <View style={styles.panel}>
      <Text role="heading" style={styles.title}>
        {I18n.t('Verify_Email')}
      </Text>
      <Text style={styles.text}>
        {I18n.t(
          'A_verification_link_has_been_sent_to_your_registered_email_account__Please_click_on_the_link_to_verify_your_email_address_and_continue_with_the_registration_process__If_you_do_not_receive_the_email_within_the_next_few_minutes,_please_check_your_email_account’s_Junk/Spam_folder',
        )}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  panel: { padding: 24 },
  title: { marginBottom: 42, textAlign: 'center', fontFamily: Fonts.Urbanist_SemiBold, fontSize: 17 },
  text: { textAlign: 'center', fontSize: 13, lineHeight: 20, color: Colors.grey3 },
});
