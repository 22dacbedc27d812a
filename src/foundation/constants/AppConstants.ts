import { normalize } from '../helpers/DeviceHelper';
import { settings } from '../settings';
import { blankProfilePicture } from './blankProfilePicture';

const aroundBy = (size: number) => {
  const scaled = normalize(size);
  return { top: scaled, bottom: scaled, left: scaled, right: scaled };
};

const TIKTOK_API = 'https://open.tiktokapis.com';

export const AppConstants = {
  // Keys in the storage of the device
  RECIPES_SEARCH_HISTORIES_KEY: 'RECIPES_SEARCH_HISTORIES_KEY',
  ARTICLES_SEARCH_HISTORIES_KEY: 'ARTICLES_SEARCH_HISTORIES_KEY',
  PRODUCT_SEARCH_HISTORIES_KEY: 'PRODUCT_SEARCH_HISTORIES_KEY',
  SEARCH_APP_KEY: 'SEARCH_APP_KEY',

  // Names in the secure storage
  PREF_NAME: 'TAVPref',
  KEY_CHAIN_SERVICE_NAME: 'TAVKeyChain',
  USERNAME_KEY: 'Username',

  // Pages of the web site; "{id}" stands for the id
  RECIPE_DETAIL_PATH: 'recipes/{id}',
  PRODUCT_DETAIL_PATH: 'product/{id}',
  EVENT_DETAIL_PATH: 'events/{id}',
  URL_SHOPPING_CART: `${settings.WEB_DOMAIN}cart`,
  URL_MY_ORDER: `${settings.WEB_DOMAIN}user-profile/my-order`,
  URL_RECIPE_DETAIL: `${settings.WEB_DOMAIN}recipes/{id}`,
  URL_ARTICLE_DETAIL: `${settings.WEB_DOMAIN}articles/{id}`,
  /** Without the domain, unlike its neighbours: `getLinkWeb` adds it. */
  URL_TOPIC_DETAIL: 'forum/discussion/{id}',

  /** A field with this error draws its error border but no error line. */
  MESSAGE_TO_BE_IGNORED: 'to_be_ignored',
  UNKNOW_ERROR_MESSAGE:
    'Something went wrong while processing your request. Please review your information and try again!',

  /** A recipe shows its stars when more members than this have rated it. */
  NUMBER_SHOW_RATING_RECIPES_LIST: 20,
  DEFAULT_ITEMS_PER_PAGE: 20,
  /** Milliseconds. */
  CAROUSEL_PLAY_INTERVAL: 10_000,
  /** Milliseconds. */
  DEFAULT_REQUEST_TIME_OUT: 60_000,
  /** Seconds that a one-time code lives when the server names no expiry time. */
  OTP_VALID_TIME: 120,
  DEFAULT_DATE_FORMAT: 'DD/MM/YYYY',
  DEFAULT_MENTION_TRIGGER: '@',
  DEFAULT_AVATAR_IMAGE: blankProfilePicture,

  // Sizes and layers
  hitSlop: aroundBy(15),
  hitSlopCloseButton: aroundBy(5),
  SHOP_CATEGORY_ITEM_WIDTH: normalize(60),
  MODAL_Z_INDEX: 90,
  PARENT_MODAL_Z_INDEX: 10,
  TOP_Z_INDEX: 9999,

  /** A second update sheet takes the first one's place. */
  UPDATE_DIALOG_ID: 8732830362564,

  META_EVENT_APP_INSTALL: 'fb_mobile_first_app_launch',
  TIKTOK_REQUEST_TOKEN_URL: `${TIKTOK_API}/v2/oauth/token/`,
  TIKTOK_REQUEST_USER_INFO_URL: `${TIKTOK_API}/v2/user/info/?fields=avatar_url,display_name`,
} as const;
