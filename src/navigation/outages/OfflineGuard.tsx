import { createElement, type PropsWithChildren, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { network } from '@/platform/network';
import { outOfReach } from '@/platform/outOfReach';

import { later } from '../later';

// Loads when the network first fails: it brings the drawing library with it.
const page = later(({ OfflinePage }) => OfflinePage);

/** Tells a person without a network so, over whatever was open. */
export const OfflineGuard = ({ children }: PropsWithChildren) => {
  const [isConnected, setIsConnected] = useState(true);
  const [isCovered, setIsCovered] = useState(false);
  useEffect(
    () =>
      network.onChange((connected) => {
        setIsConnected(connected !== false);
        if (connected === false) setIsCovered(true);
      }),
    [],
  );
  const { style, ...reach } = outOfReach(isCovered);
  return (
    <>
      <View {...reach} style={[styles.app, style]}>
        {children}
      </View>
      {isCovered ? createElement(page(), { isConnected, onReload: () => setIsCovered(false) }) : null}
    </>
  );
};

const styles = StyleSheet.create({ app: { flex: 1 } });
