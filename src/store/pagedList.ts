import { sameId } from '@/foundation/helpers/lists';
import type { EntityId, LoadingFlags, PagedListState, SliceError } from '@/foundation/records/paging';

/** The flags of a list that loads: what isn't named is off. */
export const loadingFlags = (given?: Partial<LoadingFlags> | null): LoadingFlags => ({
  isFirstLoading: given?.isFirstLoading ?? false,
  isLoadingMore: given?.isLoadingMore ?? false,
  isUpdating: given?.isUpdating ?? false,
});

export const emptyPagedList: PagedListState = { ...loadingFlags(), currentPage: 0, total: 0, itemsPerPage: 0 };

/** Puts a changed item in the place of the held one with its id. */
export const replaceItem = <Key extends string, Item extends { [key in Key]: EntityId }>(
  list: Item[],
  changed: Item,
  key: Key,
): Item[] => list.map((item) => (sameId(item[key], changed[key]) ? changed : item));

/** An empty text says that the member has read the last problem. */
export const problemOf = (type: string, errorMessage: string): SliceError | undefined =>
  errorMessage ? { type, errorMessage } : undefined;
