/** Options of forms and filters besides the single vocabularies. */
export const OtherMetaDataType = {
  /** All vocabularies. */
  DATA_COLLECTION: 'DATA_COLLECTION',
  COUNTRIES_DATA: 'COUNTRIES_DATA',
  DATA_FILTER_RECIPE: 'DATA_FILTER_RECIPE',
  ARTICLE_CATEGORY: 'ARTICLE_CATEGORY',
} as const;
export type OtherMetaDataType = (typeof OtherMetaDataType)[keyof typeof OtherMetaDataType];
