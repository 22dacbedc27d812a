/*
 * Reads the wevo slice; a missing availability flag counts as false.
 */
import type { RootState } from '../rootReducer';

export const WevoSelector = {
  getExploringWevoInfo: ({ wevo }: RootState) => wevo.exploringWevo,
  isWevoAvailable: ({ wevo }: RootState) => wevo.isFeatureAvailable ?? false,
};
