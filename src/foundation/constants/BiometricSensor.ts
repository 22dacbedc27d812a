/**
 * Sensor names, offered both as constants and as a type.
 */
export const BiometricSensor = {
  TouchID: 'Touch ID',
  FaceID: 'Face ID',
} as const;
export type BiometricSensor = (typeof BiometricSensor)[keyof typeof BiometricSensor];
