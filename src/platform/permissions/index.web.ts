import type { Permissions } from './types';

/** The browser asks by itself when something is used that needs the member's consent. */
export const permissions: Permissions = {
  request: async (wanted) => wanted.map(() => 'granted'),
  openSettings: async () => {},
};
