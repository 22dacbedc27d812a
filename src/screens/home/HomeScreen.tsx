/*
 * Shows the main header, whose search button opens the app-wide search, and the popup view for the
 * home location. Mounting it also starts the hook that finishes a redirect left over from before
 * the sign-in.
 */
import { StyleSheet, View } from 'react-native';

import { HeaderScreenMainTab, LocationPopupView } from '@/components';
import { POPUP_LOCATION_TYPE } from '@/foundation/constants/POPUP_LOCATION_TYPE';
import { Colors } from '@/foundation/theme/Colors';
import { AppNavigator } from '@/navigation/AppNavigator';
import { ROUTE_NAMES } from '@/navigation/routeNames';

import { useRedirectAfterSignIn } from './useRedirectAfterSignIn';

export const HomeScreen = () => {
  // Needed only for its effect: it returns nothing and draws nothing.
  useRedirectAfterSignIn();
  return (
    <View style={styles.page}>
      <HeaderScreenMainTab showWelcomeUserText onTappedSearch={() => AppNavigator.navigate(ROUTE_NAMES.SEARCH_APP)} />
      <LocationPopupView location={POPUP_LOCATION_TYPE.HOME} />
    </View>
  );
};

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.white } });
