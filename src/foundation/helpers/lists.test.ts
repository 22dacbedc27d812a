import { chunkArray, isIncludesItem, isNonEmptyArray, processListData } from './lists';

const pager = (page: number) => ({ current_page: page, items_per_page: 2, count: 5, pages: 3 });

test('a page takes its own place in the list', () => {
  const held = ['a', 'b', 'c', 'd', 'e'];
  expect(processListData(held.slice(0, 2), ['c', 'd'], pager(1))).toEqual([
    { currentPage: 1, total: 5, itemsPerPage: 2 },
    ['a', 'b', 'c', 'd'],
  ]);
  expect(processListData(held, ['C', 'D'], pager(1))[1]).toEqual(['a', 'b', 'C', 'D']);
  expect(processListData(held, ['A', 'B'], pager(0))[1]).toEqual(['A', 'B']);
  expect(processListData(held, ['x'], undefined)).toEqual([{ currentPage: 0, total: 0, itemsPerPage: 0 }, ['x']]);
  expect(processListData(undefined, undefined, pager(1))[1]).toEqual([]);
  expect(held).toHaveLength(5);
});

test('finds records by what they hold, and cuts lists into pieces', () => {
  expect(isIncludesItem([{ id: 1 }], { id: 1 })).toBe(true);
  expect(isIncludesItem([{ id: 1 }], { id: '1' })).toBe(false);
  expect([[0], [], 'text', undefined].map(isNonEmptyArray)).toEqual([true, false, false, false]);
  expect(chunkArray(2, [1, 2, 3])).toEqual([[1, 2], [3]]);
});
