/*
 * Connects the dialog host to React: the host keeps the open dialogs and the toast, and this view
 * draws them over the app.
 */
import { createElement, type PropsWithChildren, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppNavigator } from '../AppNavigator';
import { later } from '../later';
import { createDialogHost } from './dialogHost';
import { followTaps } from './secondTap';

const host = createDialogHost();
// Registered on loading, so `AppNavigator` has its host before the first render.
AppNavigator.setRefDialog(host);

// Dialogs bring motion and most of the kit with them.
const overlays = later(({ Overlays }) => Overlays);

/** Draws the app and above it every dialog. */
export const DialogView = ({ children }: PropsWithChildren) => {
  const { dialogs, toast } = useSyncExternalStore(host.subscribe, host.getOnScreen);
  // Leaving dialogs don't count, so screen readers regain the app while the exit still plays.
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
      {dialogs.length > 0 || toast ? createElement(overlays(), { dialogs, toast, hideToast: host.hideToast }) : null}
    </>
  );
};

const styles = StyleSheet.create({ app: { flex: 1 } });
