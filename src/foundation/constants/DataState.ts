/** State of a screen's own paged list. Loading and Updating both count as busy. */
export const DataState = {
  Initialized: 'Initialized',
  Loading: 'Loading',
  Updating: 'Updating',
  LoadingMore: 'LoadingMore',
  Updated: 'Updated',
} as const;
export type DataState = (typeof DataState)[keyof typeof DataState];
