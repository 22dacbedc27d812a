/*
 * Puts localStorage behind a promise-based interface, so that an error such as a full quota
 * arrives as a rejection.
 */
import type { KeyValueStorage } from './types';

export const storage: KeyValueStorage = {
  getItem: async (key) => localStorage.getItem(key),
  setItem: async (key, value) => localStorage.setItem(key, value),
  removeItem: async (key) => localStorage.removeItem(key),
  getAllKeys: async () => Object.keys(localStorage),
  multiGet: async (keys) => Object.fromEntries(keys.map((key) => [key, localStorage.getItem(key)])),
  async multiSet(values) {
    // Written one by one: when one write throws, those before it stay.
    for (const [key, value] of Object.entries(values)) localStorage.setItem(key, value);
  },
  async multiRemove(keys) {
    for (const key of keys) localStorage.removeItem(key);
  },
};
