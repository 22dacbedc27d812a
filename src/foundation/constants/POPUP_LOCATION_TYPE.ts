/** Screen locations of popups and ad banners. */
export const POPUP_LOCATION_TYPE = {
  HOME: 'home_page',
  RECIPE: 'recipe_page',
  ARTICLE: 'article_page',
  FORUM: 'forum_page',
  SHOP: 'shop_page',
  PROFILE: 'profile_page',
  LIVESTREAM: 'livestream_page',
} as const;
export type POPUP_LOCATION_TYPE = (typeof POPUP_LOCATION_TYPE)[keyof typeof POPUP_LOCATION_TYPE];

/** Their popups show again after every start of the app. */
export const OPEN_APP_SECTION_POPUP_LOCATIONS: readonly POPUP_LOCATION_TYPE[] = [
  POPUP_LOCATION_TYPE.RECIPE,
  POPUP_LOCATION_TYPE.ARTICLE,
  POPUP_LOCATION_TYPE.FORUM,
  POPUP_LOCATION_TYPE.LIVESTREAM,
  POPUP_LOCATION_TYPE.PROFILE,
  POPUP_LOCATION_TYPE.SHOP,
  POPUP_LOCATION_TYPE.HOME,
];

/** Their popups show again after every sign-in. */
export const LOGIN_SECTION_POPUP_LOCATIONS: readonly POPUP_LOCATION_TYPE[] = [];
