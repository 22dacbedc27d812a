import { type PropsWithChildren, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppNavigator } from '../AppNavigator';
import { createDialogHost } from './dialogHost';
import { followTaps } from './secondTap';
import { Overlays } from './Overlays';

const host = createDialogHost();
AppNavigator.setRefDialog(host);

/** Draws the app and above it every dialog. */
export const DialogView = ({ children }: PropsWithChildren) => {
  const { dialogs, toast } = useSyncExternalStore(host.subscribe, host.getOnScreen);
  const isCovered = dialogs.some(({ isLeaving }) => !isLeaving);
  return (
    <>
      <View
        style={styles.app}
        importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}
        onStartShouldSetResponderCapture={followTaps}
      >
        {children}
      </View>
      {dialogs.length > 0 || toast ? <Overlays dialogs={dialogs} toast={toast} hideToast={host.hideToast} /> : null}
    </>
  );
};

const styles = StyleSheet.create({ app: { flex: 1 } });
