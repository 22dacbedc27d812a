/** An id as a server sends it: a number or its digits. Two ids are the same when their texts are. */
export type EntityId = number | string;

export interface ListPager {
  /** All items on the server. */
  count: number;
  items_per_page: number;
  /** Counted from 0. */
  current_page: number;
  pages: number;
}

export interface PagedResponse<Item> {
  results?: Item[];
  pager?: Partial<ListPager>;
}

/** Which page of a list was merged last. */
export interface PageInfo {
  currentPage: number;
  /** All items on the server. */
  total: number;
  itemsPerPage: number;
}

export interface LoadingFlags {
  isFirstLoading: boolean;
  isLoadingMore: boolean;
  isUpdating: boolean;
}

export type PagedListState = LoadingFlags & PageInfo;

/** What a slice keeps of its last failure. */
export interface SliceError<Message = string> {
  /** The list that failed. */
  type: string;
  errorMessage?: Message;
}
