/** What a screen header shows beside its back button. */
export const HeaderType = {
  SEARCH: 'search',
  NONE: 'none',
} as const;
export type HeaderType = (typeof HeaderType)[keyof typeof HeaderType];
