import type { RootState } from '../rootReducer';

/**
 * One shared array, so the fallback keeps the same reference.
 */
const none: string[] = [];

export const MetaDataSelector = {
  getFetchedMetaData: ({ metaData }: RootState) => metaData.fetchedMetaData ?? none,
};
