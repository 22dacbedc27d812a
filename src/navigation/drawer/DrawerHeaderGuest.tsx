/*
 * Greets a guest at the top of the drawer, in the place where a member sees DrawerHeader, and
 * offers the code scanner and the way to log in or sign up. It reads no user data and keeps no
 * state.
 */
import { StyleSheet, View } from 'react-native';

import { ButtonSubmit } from '@/components/buttons/ButtonSubmit';
import { Text } from '@/components/basics/Text';
import { useHeaderInset } from '@/components/headers/useHeaderInset';
import { I18n } from '@/foundation/texts/I18n';
import { Colors } from '@/foundation/theme/Colors';
import { Fonts } from '@/foundation/theme/Fonts';

import { AppNavigator } from '../AppNavigator';
import { ROUTE_NAMES } from '../routeNames';
import { QrCodeButton } from './QrCodeButton';

/**
 * useHeaderInset is a hook called within the markup. It has to run at every render, so it must not
 * move into a conditional part.
 */
export const DrawerHeaderGuest = () => (
  <View style={[styles.header, { paddingTop: useHeaderInset() }]}>
    <View style={styles.line}>
      <Text style={styles.hello}>{I18n.t('Hello_Guest')}</Text>
      <QrCodeButton />
    </View>
    <View style={styles.hairline} />
    <Text style={styles.invitation}>{I18n.t('You_need_an_account_to_continue_')}</Text>
    <ButtonSubmit
      title={I18n.t('Log_in_Sign_up')}
      onTapped={() => {
        AppNavigator.closeDrawer();
        // The login screen is asked for by name, so the button does not depend on which screen the
        // stack would begin with.
        AppNavigator.replaceStack(ROUTE_NAMES.AUTHENTICATE_STACK, { screen: ROUTE_NAMES.LOGIN });
      }}
    />
  </View>
);

/**
 * The hairline's margin of -16 undoes the header's padding of 16, so the line runs from edge to
 * edge while the texts stay indented.
 */
const styles = StyleSheet.create({
  header: { paddingHorizontal: 16, paddingBottom: 16, gap: 15 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  hello: { fontFamily: Fonts.Urbanist_SemiBold, fontSize: 18 },
  hairline: { height: StyleSheet.hairlineWidth, marginHorizontal: -16, backgroundColor: Colors.grey5 },
  invitation: { fontSize: 16 },
});
