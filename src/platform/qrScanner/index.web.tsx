/*
 * Draws a black area in place of the camera and takes its codes from the scan events of
 * `deviceDouble`.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { deviceEvents } from '../deviceDouble';
import type { QrScannerView } from './types';

export const QrScanner: QrScannerView = ({ isActive, onRead, style }) => {
  // Calls the latest `onRead` without a new subscription at each drawing.
  const read = useEffectEvent(onRead);

  useEffect(() => {
    if (isActive) return deviceEvents.scan.add((text) => read(text));
  }, [isActive]);

  return <View style={[styles.camera, style]} />;
};

const styles = StyleSheet.create({
  camera: { backgroundColor: 'black' },
});
