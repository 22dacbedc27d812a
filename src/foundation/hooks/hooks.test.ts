/*
 * Checks two hooks across redraws: a pending debounced call must outlive both a redraw and the
 * closing of the screen, and the previous value must lag by one drawing.
 */
import { renderHook } from '@testing-library/react-native';

import { useDebouncer } from './useDebouncer';
import { usePrevious } from './usePrevious';

afterEach(() => jest.useRealTimers());

test('of a burst only the last function runs, even after the screen has closed', () => {
  jest.useFakeTimers();
  const { result, rerender, unmount } = renderHook(() => useDebouncer());
  const ran: string[] = [];
  for (const name of ['first', 'second', 'third']) {
    result.current.debounce(() => ran.push(name));
    rerender(undefined);
    jest.advanceTimersByTime(100);
  }
  unmount();
  // The third call came at 200 ms and the loop ended at 300, so 699 more stops 1 ms short of the
  // delay of 800.
  jest.advanceTimersByTime(699);
  expect(ran).toEqual([]);
  jest.advanceTimersByTime(1);
  expect(ran).toEqual(['third']);
});

test('the value of the drawing before', () => {
  const { result, rerender } = renderHook(usePrevious<number>, { initialProps: 1 });
  const seen = [result.current];
  for (const value of [2, 2, 3]) {
    rerender(value);
    seen.push(result.current);
  }
  // The third entry is 2, not 1, because a redraw with an equal value counts as well.
  expect(seen).toEqual([undefined, 1, 2, 2]);
});
