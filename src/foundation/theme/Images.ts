/*
 * Gives callers one object whose properties are getters, each of which returns a bundled picture
 * as a React Native image source, ready for an Image component. Reading a key runs that getter's
 * require; a later read finds the module already loaded and gives the same value. No getter relies
 * on another and nothing is stored here, so keys can be read in any order. Spreading the object or
 * calling Object.values on it runs all the getters at once, which loses the late lookup. The key
 * names also feed the union type at the end, so a key passed around as a string can be checked
 * against the table.
 */
import type { ImageSourcePropType } from 'react-native';

/**
 * The fixed pictures by key, drawn in `art/` (all on one page: `docs/pictures`). Each is looked up
 * when it is first asked for, so that the table costs nothing at start.
 *
 * The other pictures of the games and those of the login calendar come with the games.
 */
export const Images = {
  // Games
  get BackgroudGamePopup(): ImageSourcePropType {
    // The path has to be a plain string literal, because Metro resolves it while bundling and not
    // at run time. It is relative to this folder: two levels up from src/foundation/theme is src,
    // so this one is src/assets/images/BackgroudGamePopup.png.
    return require('../../assets/images/BackgroudGamePopup.png');
  },
  // Key and file name differ here and in GameWinPopup: the files begin with Treasure, the keys do
  // not. Search for both spellings before renaming or replacing either picture.
  get GameLosePopup(): ImageSourcePropType {
    return require('../../assets/images/TreasureGameLosePopup.png');
  },
  // The getter holds only its own require, so showing the winning popup does not look up the
  // losing one.
  get GameWinPopup(): ImageSourcePropType {
    return require('../../assets/images/TreasureGameWinPopup.png');
  },

  // Vouchers
  get DefaultVoucherRectangle(): ImageSourcePropType {
    // The rectangle and the square are two files, so replacing one leaves the other as it was.
    return require('../../assets/images/DefaultVoucherRectangle.png');
  },
  get DefaultVoucherSquare(): ImageSourcePropType {
    return require('../../assets/images/DefaultVoucherSquare.png');
  },
  // A different file from ic_subtract_blue further down; the two keys are not interchangeable.
  get Subtract(): ImageSourcePropType {
    return require('../../assets/images/Subtract.png');
  },

  // Main menu tabs
  get menu_home(): ImageSourcePropType {
    // Tab pictures come in pairs: the plain key and the same key with _active added. A tab bar can
    // choose with a test such as focused ? Images.menu_home_active : Images.menu_home, and only
    // the chosen getter runs.
    return require('../../assets/images/menu_home.png');
  },
  get menu_home_active(): ImageSourcePropType {
    return require('../../assets/images/menu_home_active.png');
  },
  get menu_recipes(): ImageSourcePropType {
    return require('../../assets/images/menu_recipes.png');
  },
  get menu_recipes_active(): ImageSourcePropType {
    return require('../../assets/images/menu_recipes_active.png');
  },
  get menu_articles(): ImageSourcePropType {
    return require('../../assets/images/menu_articles.png');
  },
  get menu_articles_active(): ImageSourcePropType {
    return require('../../assets/images/menu_articles_active.png');
  },
  get menu_shop(): ImageSourcePropType {
    return require('../../assets/images/menu_shop.png');
  },
  get menu_shop_active(): ImageSourcePropType {
    return require('../../assets/images/menu_shop_active.png');
  },
  get menu_forum(): ImageSourcePropType {
    return require('../../assets/images/menu_forum.png');
  },
  get menu_forum_active(): ImageSourcePropType {
    return require('../../assets/images/menu_forum_active.png');
  },
  get menu_notify(): ImageSourcePropType {
    return require('../../assets/images/menu_notify.png');
  },
  get menu_notify_active(): ImageSourcePropType {
    return require('../../assets/images/menu_notify_active.png');
  },
  // This key is one letter away from menu_events below. Both are valid keys with their own files,
  // so the compiler does not notice when one is used for the other.
  get menu_event(): ImageSourcePropType {
    return require('../../assets/images/menu_event.png');
  },
  get menu_event_active(): ImageSourcePropType {
    return require('../../assets/images/menu_event_active.png');
  },
  get menu_dine(): ImageSourcePropType {
    return require('../../assets/images/menu_dine.png');
  },
  get menu_dine_active(): ImageSourcePropType {
    return require('../../assets/images/menu_dine_active.png');
  },
  get menu_more(): ImageSourcePropType {
    return require('../../assets/images/menu_more.png');
  },
  get menu_more_active(): ImageSourcePropType {
    return require('../../assets/images/menu_more_active.png');
  },
  // Has no _active partner, unlike the tabs above. Code that builds a key by adding _active would
  // get undefined for menu_events_active.
  get menu_events(): ImageSourcePropType {
    return require('../../assets/images/menu_events.png');
  },

  // Logos
  get logoLogin(): ImageSourcePropType {
    // Keys are case-sensitive and mix two styles, as logoLogin and logo_app_blue show. A wrong
    // spelling is a compile error in typed code, but reads as undefined where the types are
    // bypassed.
    return require('../../assets/images/logoLogin.png');
  },
  get logo_app_blue(): ImageSourcePropType {
    return require('../../assets/images/logo_app_blue.png');
  },
  get logo_app_bright_turquoise(): ImageSourcePropType {
    return require('../../assets/images/logo_app_bright_turquoise.png');
  },
  // The file is a GIF although the key does not say so, while the similar
  // logo_app_light_horizontal is a PNG. On Android, React Native plays GIFs only when Fresco's GIF
  // support is part of the app build.
  get logo_app_dark_horizontal(): ImageSourcePropType {
    return require('../../assets/images/logo_app_dark_horizontal.gif');
  },
  get logo_app_light(): ImageSourcePropType {
    return require('../../assets/images/logo_app_light.png');
  },
  get logo_app_light_horizontal(): ImageSourcePropType {
    return require('../../assets/images/logo_app_light_horizontal.png');
  },
  // The GIF counterpart of logo_app_light_horizontal. The suffix is part of the file name too, so
  // the path ends in _gif.gif; shortening it would point at a file of another name.
  get logo_app_light_horizontal_gif(): ImageSourcePropType {
    return require('../../assets/images/logo_app_light_horizontal_gif.gif');
  },
  get logo_app_pending(): ImageSourcePropType {
    return require('../../assets/images/logo_app_pending.png');
  },
  get logo_app_red(): ImageSourcePropType {
    return require('../../assets/images/logo_app_red.png');
  },

  // Payment cards
  get card_default(): ImageSourcePropType {
    // The table never falls back by itself. Besides this key, the group has jcb, master_card,
    // paymaya and visa; a lookup with another brand name gives undefined, so the caller has to
    // choose card_default.
    return require('../../assets/images/card_default.png');
  },
  get jcb(): ImageSourcePropType {
    return require('../../assets/images/jcb.png');
  },
  get master_card(): ImageSourcePropType {
    return require('../../assets/images/master_card.png');
  },
  get paymaya(): ImageSourcePropType {
    return require('../../assets/images/paymaya.png');
  },
  get visa(): ImageSourcePropType {
    return require('../../assets/images/visa.png');
  },

  // Empty states and fallbacks
  get favorite_empty(): ImageSourcePropType {
    return require('../../assets/images/favorite_empty.png');
  },
  get follow_list_empty(): ImageSourcePropType {
    return require('../../assets/images/follow_list_empty.png');
  },
  get img_empty_comment_recipe(): ImageSourcePropType {
    return require('../../assets/images/img_empty_comment_recipe.png');
  },
  get recipe_empty_list(): ImageSourcePropType {
    return require('../../assets/images/recipe_empty_list.png');
  },
  // One of three separate mail pictures; mail and mail_blue_background_green stand in the
  // community group below.
  get mail_blue(): ImageSourcePropType {
    return require('../../assets/images/mail_blue.png');
  },
  // Nothing here puts this picture in place of a missing one: the caller decides when to use it.
  // image_default, img_placeholder and img_folder_default are three different files, so check
  // which one a screen uses before replacing it.
  get image_default(): ImageSourcePropType {
    return require('../../assets/images/image_default.png');
  },
  get img_placeholder(): ImageSourcePropType {
    return require('../../assets/images/img_placeholder.png');
  },
  get img_folder_default(): ImageSourcePropType {
    return require('../../assets/images/img_folder_default.png');
  },
  // This avatar, the happy one, UnknownAvatarRankings and avatar_default_topic each have their own
  // file. A new default avatar has to be put in place for each key that should show it.
  get avatar_picture_default(): ImageSourcePropType {
    return require('../../assets/images/avatar_picture_default.png');
  },
  get avatar_picture_default_happy(): ImageSourcePropType {
    return require('../../assets/images/avatar_picture_default_happy.png');
  },
  get UnknownAvatarRankings(): ImageSourcePropType {
    return require('../../assets/images/UnknownAvatarRankings.png');
  },
  get tav_shocked(): ImageSourcePropType {
    return require('../../assets/images/tav_shocked.png');
  },
  get service_unavailable(): ImageSourcePropType {
    return require('../../assets/images/service_unavailable.png');
  },
  get MaintenanceModeImage(): ImageSourcePropType {
    return require('../../assets/images/MaintenanceModeImage.png');
  },

  // Editors, forms and small icons
  get action_insert_link(): ImageSourcePropType {
    return require('../../assets/images/action_insert_link.png');
  },
  get action_insert_media(): ImageSourcePropType {
    return require('../../assets/images/action_insert_media.png');
  },
  get ClearBorder(): ImageSourcePropType {
    return require('../../assets/images/ClearBorder.png');
  },
  get calendar(): ImageSourcePropType {
    return require('../../assets/images/calendar.png');
  },
  // Filled and empty stars are separate keys, so a rating of 3 out of 5 reads this one three times
  // and ic_star_empty twice. The repeated reads return the same source and register nothing again.
  get ic_star_blue(): ImageSourcePropType {
    return require('../../assets/images/ic_star_blue.png');
  },
  get ic_star_empty(): ImageSourcePropType {
    return require('../../assets/images/ic_star_empty.png');
  },
  get ic_plus_blue(): ImageSourcePropType {
    return require('../../assets/images/ic_plus_blue.png');
  },
  get ic_plus_grey(): ImageSourcePropType {
    return require('../../assets/images/ic_plus_grey.png');
  },
  get ic_corner_blue(): ImageSourcePropType {
    return require('../../assets/images/ic_corner_blue.png');
  },
  get ic_clear_white(): ImageSourcePropType {
    return require('../../assets/images/ic_clear_white.png');
  },
  get ic_bookmarked(): ImageSourcePropType {
    return require('../../assets/images/ic_bookmarked.png');
  },
  get button_apple(): ImageSourcePropType {
    return require('../../assets/images/button_apple.png');
  },

  // Icons of the screens before the main drawer: as pictures they spare the drawing library
  get button_facebook(): ImageSourcePropType {
    // The icons folder also has ButtonFacebook, ButtonGoogle and ButtonTiktok as vector
    // components. This code does not tie those to the PNG files, so look at both when a badge
    // changes.
    return require('../../assets/images/button_facebook.png');
  },
  get button_google(): ImageSourcePropType {
    return require('../../assets/images/button_google.png');
  },
  get button_tiktok(): ImageSourcePropType {
    return require('../../assets/images/button_tiktok.png');
  },
  get icon_arrow_down(): ImageSourcePropType {
    return require('../../assets/images/icon_arrow_down.png');
  },
  get icon_back(): ImageSourcePropType {
    return require('../../assets/images/icon_back.png');
  },
  // A getter takes no arguments, so a colour variant such as this one needs its own key and its
  // own file.
  get icon_back_white(): ImageSourcePropType {
    return require('../../assets/images/icon_back_white.png');
  },
  get icon_check(): ImageSourcePropType {
    return require('../../assets/images/icon_check.png');
  },
  get icon_eye_hide(): ImageSourcePropType {
    return require('../../assets/images/icon_eye_hide.png');
  },
  get icon_eye_show(): ImageSourcePropType {
    return require('../../assets/images/icon_eye_show.png');
  },
  get icon_face(): ImageSourcePropType {
    return require('../../assets/images/icon_face.png');
  },
  get icon_fingerprint(): ImageSourcePropType {
    return require('../../assets/images/icon_fingerprint.png');
  },
  get icon_minus(): ImageSourcePropType {
    return require('../../assets/images/icon_minus.png');
  },
  get icon_warning(): ImageSourcePropType {
    return require('../../assets/images/icon_warning.png');
  },

  // Community, forum and notifications
  get CommunityRecipeCategoryIcon(): ImageSourcePropType {
    return require('../../assets/images/CommunityRecipeCategoryIcon.png');
  },
  // Icon and Thumbnail are separate files for separate keys; neither is scaled from the other
  // here.
  get CommunityRecipeCategoryThumbnail(): ImageSourcePropType {
    return require('../../assets/images/CommunityRecipeCategoryThumbnail.png');
  },
  get backgroundChooseTopic(): ImageSourcePropType {
    return require('../../assets/images/backgroundChooseTopic.png');
  },
  // Key and file name share this exact spelling, so a change to one needs the other and the
  // callers changed with it. forum_landing is another key with another file.
  get disscusion_forum_landing(): ImageSourcePropType {
    return require('../../assets/images/disscusion_forum_landing.png');
  },
  get eventAdmin(): ImageSourcePropType {
    return require('../../assets/images/eventAdmin.png');
  },
  get mail(): ImageSourcePropType {
    return require('../../assets/images/mail.png');
  },
  get mail_blue_background_green(): ImageSourcePropType {
    return require('../../assets/images/mail_blue_background_green.png');
  },

  // Carried, shown by no screen
  get article_1(): ImageSourcePropType {
    // Late lookup delays only the evaluation. Metro collects each literal require while bundling,
    // so this picture and the rest of the group add to the app's size whether or not a getter is
    // read. To drop one, remove its getter together with the file: a require left without its file
    // stops the bundle from building.
    return require('../../assets/images/article_1.png');
  },
  get article_mini1(): ImageSourcePropType {
    return require('../../assets/images/article_mini1.png');
  },
  get articles_sample(): ImageSourcePropType {
    return require('../../assets/images/articles_sample.png');
  },
  get avatar_default_topic(): ImageSourcePropType {
    return require('../../assets/images/avatar_default_topic.png');
  },
  get background_created_account(): ImageSourcePropType {
    return require('../../assets/images/background_created_account.png');
  },
  get banner(): ImageSourcePropType {
    return require('../../assets/images/banner.png');
  },
  get bg_nav_bar(): ImageSourcePropType {
    return require('../../assets/images/bg_nav_bar.png');
  },
  get brand_default(): ImageSourcePropType {
    return require('../../assets/images/brand_default.png');
  },
  get discussion_forum_sample(): ImageSourcePropType {
    return require('../../assets/images/discussion_forum_sample.png');
  },
  get forum_landing(): ImageSourcePropType {
    return require('../../assets/images/forum_landing.png');
  },
  // The three guideline pictures are written out one by one because a require with a path computed
  // from the number could not be resolved by Metro.
  get guideline_forum_1(): ImageSourcePropType {
    return require('../../assets/images/guideline_forum_1.png');
  },
  get guideline_forum_2(): ImageSourcePropType {
    return require('../../assets/images/guideline_forum_2.png');
  },
  get guideline_forum_3(): ImageSourcePropType {
    return require('../../assets/images/guideline_forum_3.png');
  },
  get ic_checked_recipe(): ImageSourcePropType {
    return require('../../assets/images/ic_checked_recipe.png');
  },
  get ic_play_button(): ImageSourcePropType {
    return require('../../assets/images/ic_play_button.png');
  },
  get ic_recipe_cate(): ImageSourcePropType {
    return require('../../assets/images/ic_recipe_cate.png');
  },
  get ic_recipe_cate_green(): ImageSourcePropType {
    return require('../../assets/images/ic_recipe_cate_green.png');
  },
  get ic_subtract_blue(): ImageSourcePropType {
    return require('../../assets/images/ic_subtract_blue.png');
  },
  get img_cate_default(): ImageSourcePropType {
    return require('../../assets/images/img_cate_default.png');
  },
  get product_default(): ImageSourcePropType {
    return require('../../assets/images/product_default.png');
  },
  get shadow_top(): ImageSourcePropType {
    return require('../../assets/images/shadow_top.png');
  },
};

/**
 * The union of the getter names above, such as 'banner' or 'visa', which grows and shrinks with
 * the table. It stays exact because Images has no type annotation; declared as a Record with
 * string keys, as ImagesFruits is, it would accept any string.
 */
export type ImageKey = keyof typeof Images;
