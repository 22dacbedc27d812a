/*
 * Runs the helper against a map in memory and checks that name and password are stored, read and
 * removed as a pair, even when one of the two writes fails.
 */
import { secureStorage } from '@/platform/secureStorage';

import { SensitiveInfoStorageHelper } from './SensitiveInfoStorageHelper';

/**
 * Jest lifts `jest.mock` above the other statements and lets its factory refer to outer variables
 * like this one only when their names begin with `mock`.
 */
const mockKept = new Map<string, string>();

jest.mock('@/platform/secureStorage', () => ({
  secureStorage: {
    getItem: async (key: string) => mockKept.get(key) ?? null,
    setItem: async (key: string, value: string) => void mockKept.set(key, value),
    hasItem: async (key: string) => mockKept.has(key),
    removeItem: async (key: string) => void mockKept.delete(key),
  },
}));

const credential = { username: 'maria@tav.example', password: 'Adobo123!' };

test('name and password are kept together', async () => {
  await SensitiveInfoStorageHelper.setSecureData(credential);
  expect(await SensitiveInfoStorageHelper.getSecureData()).toEqual(credential);
  await SensitiveInfoStorageHelper.deleteSecureData();
  expect(mockKept.size).toBe(0);
});

test.each(['SecureInfo', 'Username'])('neither is kept when %s is refused', async (refused) => {
  // Taken before the spy is set, since calling `secureStorage.setItem` inside it would call the
  // spy again.
  const write = secureStorage.setItem;
  jest.spyOn(secureStorage, 'setItem').mockImplementation(async (key, ...rest) => {
    if (key === refused) throw new Error('Cancelled');
    return write(key, ...rest);
  });
  await expect(SensitiveInfoStorageHelper.setSecureData(credential)).rejects.toThrow('Cancelled');
  // When the name is refused, the password was already written and has to be removed again.
  expect(mockKept.size).toBe(0);
  jest.restoreAllMocks();
});
