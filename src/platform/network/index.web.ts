/*
 * Reads the connection from the browser's `navigator.onLine`.
 */
import type { NetworkStatus } from './types';

export const network: NetworkStatus = {
  isConnected: async () => navigator.onLine,
  onChange(listener) {
    const tell = () => listener(navigator.onLine);
    window.addEventListener('online', tell);
    window.addEventListener('offline', tell);
    // The browser's events announce only changes, so the listener gets the present state here.
    tell();
    return () => {
      window.removeEventListener('online', tell);
      window.removeEventListener('offline', tell);
    };
  },
};
