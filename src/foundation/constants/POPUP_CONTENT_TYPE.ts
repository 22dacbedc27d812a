/** Kind of a popup's content, its `bundle` field. */
export const POPUP_CONTENT_TYPE = {
  TUTORIAL: 'popup_tutorial',
  AD_BANNER: 'popup_ad_banner',
} as const;
export type POPUP_CONTENT_TYPE = (typeof POPUP_CONTENT_TYPE)[keyof typeof POPUP_CONTENT_TYPE];
