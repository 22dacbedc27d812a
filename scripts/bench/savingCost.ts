/*
 * Times how long the store's saved record takes to write a list of cards under each saved path.
 * The writes end in a map in memory that stands in for the browser's localStorage, so the figures
 * leave out the disk.
 */
import { SAVED_PATHS } from '../../src/store/persistence/savedPaths';
import { createSavedRecord } from '../../src/store/persistence/savedRecord';

const LIST = 50;

const card = (id: number) => ({
  entity_id: String(id),
  title: `Chicken adobo ${id}`,
  description: 'Soy sauce, vinegar, garlic and a bay leaf. '.repeat(20),
  field_image: { url: `https://example.com/pictures/${id}.png`, width: 800, height: 600 },
  author: { name: 'A member', points: id, followers: [id, id + 1, id + 2] },
});

/** What saving costs when every saved path holds a long list: the dearest single path, and all of them. */
export const savingCost = async () => {
  // Put in place of localStorage before the record is created and written to.
  const kept = new Map<string, string>();
  Object.assign(globalThis, {
    localStorage: {
      getItem: (key: string) => kept.get(key) ?? null,
      setItem: (key: string, value: string) => kept.set(key, value),
    },
  });
  const record = createSavedRecord('sixteen-letters!');
  const list = Array.from({ length: LIST }, (_, id) => card(id));
  const times: number[] = [];
  for (let round = 0; round < 5; round++) {
    for (const path of SAVED_PATHS) {
      const started = performance.now();
      await record.write(path, list);
      // The first round is a warm-up and isn't counted, which leaves four times for each path.
      if (round > 0) times.push(performance.now() - started);
    }
  }
  // The mean over paths and rounds; `all` multiplies it by the number of paths, so 2 ms with ten
  // paths would give 20 ms.
  const one = times.reduce((sum, time) => sum + time, 0) / times.length;
  return { one, all: one * SAVED_PATHS.length, size: JSON.stringify(list).length * SAVED_PATHS.length };
};
