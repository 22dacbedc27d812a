import { createElement, type PropsWithChildren, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppNavigator } from '../AppNavigator';
import { createDialogHost } from './dialogHost';

const host = createDialogHost();
AppNavigator.setRefDialog(host);

// Loads with the first dialog: it brings the motion with it.
const overlays = () => (require('./Overlays') as typeof import('./Overlays')).Overlays;

/** Draws the app and above it every dialog. */
export const DialogView = ({ children }: PropsWithChildren) => {
  const { dialogs, toast } = useSyncExternalStore(host.subscribe, host.getOnScreen);
  const isCovered = dialogs.some(({ isLeaving }) => !isLeaving);
  return (
    <>
      <View style={styles.app} importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}>
        {children}
      </View>
      {dialogs.length > 0 || toast ? createElement(overlays(), { dialogs, toast, hideToast: host.hideToast }) : null}
    </>
  );
};

const styles = StyleSheet.create({ app: { flex: 1 } });
