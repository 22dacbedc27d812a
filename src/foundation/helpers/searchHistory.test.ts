import { storage } from '@/platform/storage';

import { searchHistory } from './searchHistory';

const { add, read, remove } = searchHistory;

test('the newest ten words, each once, also when they come at the same moment', async () => {
  expect(await read('recipes')).toBeNull();
  await Promise.all(Array.from({ length: 11 }, (_, index) => add('recipes', `word ${index}`)));
  await add('articles', 'noodles');
  await add('recipes', 'word 5');
  expect(await read('recipes')).toEqual([5, 10, 9, 8, 7, 6, 4, 3, 2, 1].map((index) => `word ${index}`));
  expect(await remove('articles', 'noodles')).toEqual([]);
});

test('an unreadable list counts as empty', async () => {
  await storage.setItem('broken', '{"not":"a list"}');
  expect(await add('broken', 'rice')).toEqual(['rice']);
});
