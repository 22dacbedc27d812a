import type { RootState } from '../rootReducer';

export const HomeSelector = {
  /** The whole slice: callers take its `homepageCarousel`. */
  getHomepageCarousel: ({ home }: RootState) => home,
};
