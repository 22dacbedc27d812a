/*
 * Drives the paged list with requests that stay open until the test answers or fails them. That
 * puts the order of events in the test's hands: what happens while a page is on the way, after a
 * failure, and when an answer comes late. Opening the list asks for page 0 at once, so a test can
 * settle `last()` right away.
 */
import { act, renderHook } from '@testing-library/react-native';

import { usePagedList } from './usePagedList';

interface Row {
  entity_id: number;
}

/** A list whose pages are answered by hand, in any order. */
const openList = () => {
  const asked: { word: string; page: number; answer: (ids: number[]) => Promise<void>; fail: () => Promise<void> }[] =
    [];
  const hook = renderHook(
    ({ word }: { word: string }) =>
      usePagedList<Row>(
        word,
        (page) =>
          new Promise((resolve, reject) => {
            // Five items at two a page make three pages: after page 2, (2 + 1) * 2 = 6 reaches 5
            // and the list is complete.
            const pager = { count: 5, items_per_page: 2, current_page: page };
            asked.push({
              word,
              page,
              // The async `act` lets the promise chain run out, so the hook has drawn the result
              // before the next step.
              answer: (ids) => act(async () => resolve({ results: ids.map((entity_id) => ({ entity_id })), pager })),
              fail: () => act(async () => reject({ message: 'The line is cut.' })),
            });
          }),
      ),
    { initialProps: { word: 'adobo' } },
  );
  return {
    ...hook,
    asked: () => asked.map(({ word, page }) => `${word}/${page}`),
    last: () => asked.at(-1)!,
    ids: () => hook.result.current.items?.map(({ entity_id }) => entity_id),
    loadMore: () => act(() => hook.result.current.loadMore()),
  };
};

test('pages come one at a time, each once, until the last', async () => {
  const { asked, last, ids, loadMore } = openList();
  // Ignored, as page 0 is still on the way; the second of the two calls further down is ignored
  // likewise.
  loadMore();
  expect(ids()).toBeUndefined();
  await last().answer([1, 2]);
  loadMore();
  loadMore();
  // Something new at the top of the server's list pushes item 2 into the second page.
  await last().answer([2, 3]);
  expect(ids()).toEqual([1, 2, 3]);
  loadMore();
  await last().answer([4]);
  loadMore();
  expect(ids()).toEqual([1, 2, 3, 4]);
  expect(asked()).toEqual(['adobo/0', 'adobo/1', 'adobo/2']);
});

test('a page that failed can be asked for again', async () => {
  const { result, asked, last, ids, loadMore } = openList();
  await last().fail();
  expect(result.current).toMatchObject({ items: undefined, isLoading: false, problem: 'The line is cut.' });
  loadMore();
  expect(result.current.problem).toBeUndefined();
  await last().answer([1, 2]);
  loadMore();
  await last().fail();
  expect(ids()).toEqual([1, 2]);
  // The failure left the held `page` at 0, so this asks for page 1 again.
  loadMore();
  await last().answer([3, 4]);
  expect(ids()).toEqual([1, 2, 3, 4]);
  expect(asked()).toEqual(['adobo/0', 'adobo/0', 'adobo/1', 'adobo/1']);
});

test('an answer to an older question, or from before a refresh, is dropped', async () => {
  const { result, rerender, last, ids, loadMore } = openList();
  const older = last();
  rerender({ word: 'sinigang' });
  await older.answer([1, 2]);
  expect(ids()).toBeUndefined();
  await last().answer([7, 8]);
  loadMore();
  const late = last();
  // The refresh takes a newer turn than the request for page 1 that is still open, so the answer
  // to that one no longer counts.
  act(() => result.current.refresh());
  await last().answer([9, 7]);
  await late.answer([1, 2]);
  expect(ids()).toEqual([9, 7]);
});

test('what the member changes stays when the next page comes', async () => {
  const { result, last, loadMore } = openList();
  await last().answer([1, 2]);
  loadMore();
  // The edit lands while page 1 is on the way. It survives because the held items are read after
  // the answer has come, not when the page is asked for.
  act(() => result.current.changeItems((row) => (row.entity_id === 2 ? { ...row, isSaved: true } : row)));
  await last().answer([3, 4]);
  expect(result.current.items?.[1]).toEqual({ entity_id: 2, isSaved: true });
});
