/*
 * Shows a page of the web site below the status bar, and MaintenanceMode once that page has failed
 * too.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getLinkWeb } from '@/foundation/helpers/links';
import { settings } from '@/foundation/settings';
import { Colors } from '@/foundation/theme/Colors';
import { WebPage } from '@/platform/webPage';

import { MaintenanceMode } from './MaintenanceMode';

/**
 * Kept outside the component, so that WebPage gets the same array at each render.
 */
const NOTHING_KEPT: readonly string[] = [];

/** A page of the web site stands in for the whole app while all its services are down. */
export const BackUpWebviewScreen = () => {
  // Nothing here sets it back to false: after one failure the maintenance page stays until this
  // screen is mounted anew.
  const [hasFailed, setHasFailed] = useState(false);
  const { top } = useSafeAreaInsets();
  if (hasFailed) return <MaintenanceMode />;
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <WebPage
        isOurs
        title={settings.APP_NAME}
        source={{ uri: getLinkWeb('register-event') }}
        privateKeys={NOTHING_KEPT}
        onFail={() => setHasFailed(true)}
        style={styles.page}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.primary },
  page: { flex: 1, backgroundColor: Colors.white },
});
