import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface QrScannerProps {
  /** Reads codes only while true. Set it to false after a read. */
  isActive: boolean;
  onRead: (text: string) => void;
  style?: StyleProp<ViewStyle>;
}

/** The camera's picture, without any marker over it. It asks for the camera permission itself. */
export type QrScannerView = ComponentType<QrScannerProps>;
