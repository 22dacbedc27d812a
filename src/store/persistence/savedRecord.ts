import { cipher } from '@/platform/cipher';
import { storage } from '@/platform/storage';

import type { Path } from './savedPaths';

const PREFIX = 'root/';
const ASIDE = 'root.unreadable/';
const COPIES_KEPT_ASIDE = 3;

const entryOf = (path: Path) => PREFIX + path.join('.');

/** The saved state in device storage: one enciphered entry a path, so that a change writes no more than it changed. */
export const createSavedRecord = (key: string, startedAt = Date.now()) => {
  const unread = new Set<string>();

  const putAside = async (entry: string) => {
    const copy = await storage.getItem(entry);
    if (copy === null) return;
    await storage.setItem(`${ASIDE}${startedAt}/${entry.slice(PREFIX.length)}`, copy);
    await storage.removeItem(entry);
    await dropOldCopies();
  };

  const dropOldCopies = async () => {
    const copies = (await storage.getAllKeys()).filter((name) => name.startsWith(ASIDE));
    const starts = [...new Set(copies.map((name) => Number(name.split('/')[1])))].sort((one, other) => other - one);
    const old = starts.slice(COPIES_KEPT_ASIDE);
    await storage.multiRemove(copies.filter((name) => old.includes(Number(name.split('/')[1]))));
  };

  return {
    /** Nothing when nothing is saved, or when it can't be read: then it is kept aside, never written over. */
    async read(path: Path): Promise<unknown> {
      const entry = entryOf(path);
      try {
        const sealed = await storage.getItem(entry);
        return sealed === null ? undefined : JSON.parse(await cipher.open(sealed, key));
      } catch {
        unread.add(entry);
        return undefined;
      }
    },

    async write(path: Path, value: unknown): Promise<void> {
      const entry = entryOf(path);
      if (unread.has(entry)) {
        await putAside(entry);
        unread.delete(entry);
      }
      if (value === undefined) await storage.removeItem(entry);
      else await storage.setItem(entry, await cipher.seal(JSON.stringify(value), key));
    },
  };
};

export type SavedRecord = ReturnType<typeof createSavedRecord>;
