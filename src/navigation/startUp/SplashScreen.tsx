import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { Colors } from '@/foundation/theme/Colors';
import { Images } from '@/foundation/theme/Images';
import { useAppSelector } from '@/store/hooks';
import { AppSelector, AuthSelector } from '@/store/selectors';

import { AppNavigator } from '../AppNavigator';
import { ROUTE_NAMES } from '../routeNames';

/** The first thing a person sees. It leads on once the app is ready. */
export const SplashScreen = () => {
  const isReady = useAppSelector(AppSelector.getAppReady);
  const isMember = !!useAppSelector(AuthSelector.getUserInfo)?.access_token;
  useEffect(() => {
    if (!isReady) return;
    const timer = setTimeout(() => {
      if (isMember) AppNavigator.replaceAllStack(ROUTE_NAMES.MAIN_DRAWER);
      else AppNavigator.replace(ROUTE_NAMES.WELCOME);
    }, 0);
    return () => clearTimeout(timer);
  }, [isReady, isMember]);
  return (
    <View style={styles.page}>
      <Image source={Images.logo_app_light} resizeMode="contain" aria-label="Tav" style={styles.logo} />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.primary },
  logo: { width: 200, height: 104 },
});
