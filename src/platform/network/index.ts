/*
 * Reports the connection through NetInfo, on request and by subscription, and turns its null for
 * an unknown state into undefined.
 */
import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';

import type { NetworkStatus } from './types';

const toConnected = ({ isConnected }: NetInfoState) => isConnected ?? undefined;

export const network: NetworkStatus = {
  isConnected: async () => toConnected(await NetInfo.fetch()),
  onChange: (listener) => NetInfo.addEventListener((state) => listener(toConnected(state))),
};
