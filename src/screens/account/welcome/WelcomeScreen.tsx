import { useFocusEffect } from '@react-navigation/native';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ButtonSubmit } from '@/components/buttons/ButtonSubmit';
import { Text } from '@/components/basics/Text';
import { TouchableText } from '@/components/basics/TouchableText';
import { StyleUtils } from '@/foundation/helpers/StyleUtils';
import { I18n } from '@/foundation/texts/I18n';
import { Colors } from '@/foundation/theme/Colors';
import { Fonts } from '@/foundation/theme/Fonts';
import { Images } from '@/foundation/theme/Images';
import { AppNavigator } from '@/navigation/AppNavigator';
import { ROUTE_NAMES } from '@/navigation/routeNames';
import { useGuestEntry } from '@/store/auth/useGuestEntry';

/** The picture fills the whole screen while this page is in front. */
const coverStatusBar = () => {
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
      <View style={styles.greeting}>
        <Image source={Images.logo_app_dark_horizontal} resizeMode="contain" style={styles.logo} />
        <Text role="heading" style={styles.title}>
          {I18n.t('HELLO_WE_HOPE_YOU_RE_HUNGRY')}
        </Text>
      </View>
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

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: 24, alignItems: 'center', backgroundColor: Colors.green1 },
  greeting: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24 },
  logo: { width: 200, height: 80 },
  title: {
    maxWidth: 320,
    fontFamily: Fonts.Urbanist_Bold,
    fontSize: 40,
    lineHeight: 46,
    textAlign: 'center',
    color: Colors.primary,
  },
  ways: { width: '100%', maxWidth: 480, flexDirection: 'row', gap: 12 },
  way: { flex: 1 },
  guest: { marginTop: 16, padding: 8 },
});
