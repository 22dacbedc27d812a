import { useEffect, useRef } from 'react';
import { Vibration } from 'react-native';

import type { QrScannerView } from './types';

export const QrScanner: QrScannerView = ({ isActive, onRead, style }) => {
  const { CameraView, useCameraPermissions } = require('expo-camera') as typeof import('expo-camera');
  const [permission, requestPermission] = useCameraPermissions();
  // The camera reports a code many times before the next drawing turns it off.
  const isArmed = useRef(false);

  useEffect(() => {
    isArmed.current = isActive;
  }, [isActive]);

  const mayAsk = permission?.granted === false && permission.canAskAgain;
  useEffect(() => {
    if (mayAsk) void requestPermission();
    // Asked once, when the screen opens: a refusal stands until the member comes back.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [permission === null]);

  return (
    <CameraView
      style={style}
      barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
      onBarcodeScanned={({ data }) => {
        if (!isArmed.current) return;
        isArmed.current = false;
        Vibration.vibrate();
        onRead(data);
      }}
    />
  );
};
