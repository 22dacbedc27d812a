import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { AppsflyerHelper } from '@/foundation/helpers/AppsflyerHelper';
import { settings } from '@/foundation/settings';
import { Colors } from '@/foundation/theme/Colors';
import { Images } from '@/foundation/theme/Images';
import { actions } from '@/store/actions';
import { useAction, useAppSelector } from '@/store/hooks';
import { AppSelector, AuthSelector } from '@/store/selectors';

import { leaveSplash } from '../redirection/navigateToFunction';
import { offerUpdate } from './offerUpdate';
import { readLaunch } from './readLaunch';

/** The first thing a person sees. Once the app is ready and knows what started it, it leads on. */
export const SplashScreen = () => {
  const isReady = useAppSelector(AppSelector.getAppReady);
  const versions = useAppSelector(AppSelector.getAppVersion);
  const user = useAppSelector(AuthSelector.getUserInfo);
  const { getPollRequest } = useAction(actions);
  // Not while a page about an outage covers it.
  const isFocused = useIsFocused();
  const [isLaunchRead, setIsLaunchRead] = useState(false);

  useEffect(() => {
    void readLaunch().finally(() => setIsLaunchRead(true));
  }, []);

  const moveOn = useEffectEvent(() => {
    getPollRequest();
    if (user?.access_token) AppsflyerHelper.startUserSession(user.userInfo?.entity_id ?? '');
    else AppsflyerHelper.endUserSession();
    leaveSplash();
    void offerUpdate(versions);
  });
  useEffect(() => {
    if (isReady && isLaunchRead && isFocused) moveOn();
  }, [isReady, isLaunchRead, isFocused]);

  return (
    <View style={styles.page}>
      <Image source={Images.logo_app_light} resizeMode="contain" alt={settings.APP_NAME} style={styles.logo} />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.primary },
  logo: { width: 200, height: 104 },
});
