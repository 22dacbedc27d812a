/** Where the partner-store section is drawn. */
export const PARTNER_SECTION_SCREEN_TYPES = {
  MARKET_PLACE: 0,
  PRODUCT_DETAIL: 1,
  0: 'MARKET_PLACE',
  1: 'PRODUCT_DETAIL',
} as const;
export type PARTNER_SECTION_SCREEN_TYPES = 0 | 1;
