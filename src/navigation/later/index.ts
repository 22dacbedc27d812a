import type { ComponentType } from 'react';

type Parts = typeof import('./parts');

/** Gives a component that the first screens do without, once it is drawn. */
export const later =
  <Props extends object>(find: (parts: Parts) => ComponentType<Props>) =>
  (): ComponentType<Props> =>
    find(require('./parts'));

/** A phone has it all from the start. */
export const loadLater = async () => {};
