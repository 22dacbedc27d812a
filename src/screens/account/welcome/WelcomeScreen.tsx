/*
 * Shows the three ways into the app: login, registration, and entry as a guest. The first two
 * navigate to their screens, while the guest link runs the function that a store hook supplies.
 * The status bar is tied to focus, not to mounting, because a screen can stay mounted beneath the
 * one opened from it.
 */
import { useFocusEffect } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Greeting } from '@/components/basics/Greeting';
import { ButtonSubmit } from '@/components/buttons/ButtonSubmit';
import { TouchableText } from '@/components/basics/TouchableText';
import { StyleUtils } from '@/foundation/helpers/StyleUtils';
import { I18n } from '@/foundation/texts/I18n';
import { Colors } from '@/foundation/theme/Colors';
import { AppNavigator } from '@/navigation/AppNavigator';
import { ROUTE_NAMES } from '@/navigation/routeNames';
import { useGuestEntry } from '@/store/auth/useGuestEntry';

/** The picture fills the whole screen while this page is in front. */
const coverStatusBar = () => {
  // The returned function runs when the page loses focus or is unmounted. Being declared outside
  // the component, this callback stays the same between renders; an inline one would hide and show
  // the bar again at each render.
  StyleUtils.hideStatusBar();
  return () => {
    StyleUtils.showStatusBar();
    StyleUtils.setStatusBarLight();
  };
};

export const WelcomeScreen = () => {
  const enterAsGuest = useGuestEntry();
  const { bottom } = useSafeAreaInsets();
  useFocusEffect(coverStatusBar);
  return (
    <View style={[styles.page, { paddingBottom: bottom + 40 }]}>
      <Greeting />
      <View style={styles.ways}>
        <ButtonSubmit
          title={I18n.t('Login')}
          onTapped={() => AppNavigator.navigate(ROUTE_NAMES.LOGIN)}
          containerStyle={styles.way}
        />
        <ButtonSubmit
          title={I18n.t('Sign_up')}
          onTapped={() => AppNavigator.navigate(ROUTE_NAMES.REGISTER)}
          containerStyle={styles.way}
          outlet
        />
      </View>
      <TouchableText
        role="link"
        text={I18n.t('Continue_as_guest')}
        onTapped={enterAsGuest}
        containerStyle={styles.guest}
      />
    </View>
  );
};

/**
 * The two buttons share their row evenly. On a page 360 wide, 312 remain within the padding, and
 * less the gap of 12 that makes 150 each.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: 24, alignItems: 'center', backgroundColor: Colors.green1 },
  ways: { width: '100%', maxWidth: 480, flexDirection: 'row', gap: 12 },
  way: { flex: 1 },
  guest: { marginTop: 16, padding: 8 },
});
