export interface MetaDataState {
  /** The kinds of form and filter options that this run has already fetched. */
  fetchedMetaData: string[];
}
