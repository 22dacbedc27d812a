import { storage } from '@/platform/storage';

import { parseJSON } from './values';

const KEPT = 10;

/** Changes wait for each other, so that none is lost. */
let last: Promise<unknown> = Promise.resolve();

const read = async (key: string) => {
  const held = parseJSON(await storage.getItem(key));
  return Array.isArray(held) ? (held as string[]) : null;
};

const change = (key: string, edit: (words: string[]) => string[]) => {
  const changed = last.then(async () => {
    const words = edit((await read(key)) ?? []);
    await storage.setItem(key, JSON.stringify(words));
    return words;
  });
  last = changed.catch(() => undefined);
  return changed;
};

/** What a member has searched for lately, the newest first, each word once. Every kind of search has a key of its own. */
export const searchHistory = {
  /** Nothing when no readable list is there. */
  read,
  add: (key: string, word: string) =>
    change(key, (words) => [word, ...words.filter((other) => other !== word)].slice(0, KEPT)),
  remove: (key: string, word: string) => change(key, (words) => words.filter((other) => other !== word)),
};
