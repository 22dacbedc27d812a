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

import { loadLater } from '../later';
import { isAwaited, leaveSplash } from '../redirection/navigateToFunction';
import { offerUpdate } from './offerUpdate';
import { readLaunch } from './readLaunch';

/** Milliseconds. */
const UNHURRIED = 300;

/** The first thing a person sees. Once the app is ready and knows what started it, it leads on. */
export const SplashScreen = () => {
  const isReady = useAppSelector(AppSelector.getAppReady);
  const versions = useAppSelector(AppSelector.getAppVersion);
  const user = useAppSelector(AuthSelector.getUserInfo);
  const isSignedIn = !!user?.access_token;
  const { getPollRequest } = useAction(actions);
  // Not while a page about an outage covers it.
  const isFocused = useIsFocused();
  const [isPrepared, setIsPrepared] = useState(false);

  const prepare = useEffectEvent(async () => {
    await readLaunch();
    // Navigators find the way to an inner page only when they are there from the start.
    if (isSignedIn || isAwaited()) await loadLater();
  });
  useEffect(() => {
    void prepare().finally(() => setIsPrepared(true));
    // Whoever stays at the next screen for a while finds the rest there. Its drawing comes first.
    return () => void setTimeout(loadLater, UNHURRIED);
  }, []);

  const moveOn = useEffectEvent(() => {
    getPollRequest();
    if (isSignedIn) AppsflyerHelper.startUserSession(user.userInfo?.entity_id ?? '');
    else AppsflyerHelper.endUserSession();
    leaveSplash();
    void offerUpdate(versions);
  });
  useEffect(() => {
    if (isReady && isPrepared && isFocused) moveOn();
  }, [isReady, isPrepared, isFocused]);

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
