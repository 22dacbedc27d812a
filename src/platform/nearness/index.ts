/*
 * Measures all watched views on one shared timer and calls a view's callback once it lies within
 * its distance of the window. `watch` fills the set and starts the timer, `look` takes out the
 * views that are near, and `rest` stops the timer when the set is empty.
 */
import { Dimensions, type View } from 'react-native';

import type { Nearness } from './types';

interface Waiting {
  view: View;
  distance: number;
  onNear: () => void;
}

/** Milliseconds between two looks. Measuring is cheap, and nothing runs once everything has been seen. */
const PERIOD = 150;

const waiting = new Set<Waiting>();
let timer: ReturnType<typeof setInterval> | undefined;

const look = () => {
  const { width, height } = Dimensions.get('window');
  for (const entry of waiting) {
    const { view, distance, onNear } = entry;
    view.measureInWindow((x, y, ownWidth, ownHeight) => {
      const isNear =
        ownWidth > 0 &&
        y < height + distance &&
        y + ownHeight > -distance &&
        x < width + distance &&
        x + ownWidth > -distance;
      // `delete` is true only for the first hit, so a late measurement after a stop or an earlier
      // hit calls nothing.
      if (isNear && waiting.delete(entry)) onNear();
    });
  }
  rest();
};

const rest = () => {
  if (waiting.size > 0) return;
  clearInterval(timer);
  timer = undefined;
};

export const nearness: Nearness = {
  watch(view, distance, onNear) {
    const entry = { view, distance, onNear };
    waiting.add(entry);
    timer ??= setInterval(look, PERIOD);
    return () => {
      waiting.delete(entry);
      rest();
    };
  },
};
