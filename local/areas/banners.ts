/*
 * Serves the advertisements of a section and the popup of a screen, and notes which popups a
 * member has confirmed. Advertisements come straight from a fixed table, while popups are kept for
 * each world and are absent from one that starts empty. Confirming sets a "popup" mark under the
 * popup's id, and the next request for that screen checks the same mark to leave the popup out.
 */
import { done, signedIn } from '../answers';
import { isMarked, setMark } from '../marks';
import { media, picture } from '../records/picture';
import type { Call, Routes } from '../routes';
import { kept } from '../world';

/** Advertisements by section: their pictures and where they lead. */
const BANNERS: Record<string, [icons: string, link: string][]> = {
  recipe_home: [['jar+garlic+poultry-leg', '/site/product/detail/1001']],
  recipe_list: [['canned-food+spaghetti', '/site/product/detail/1008']],
  recipe_detail: [['package+hot-pepper', '/site/product/detail/1010']],
  article_home: [['bento-box+spoon', '/site/mission']],
  article_detail: [['hot-beverage+chestnut', '/site/product/detail/1033']],
  forum_home: [['studio-microphone+cook', '/site/events']],
  shop_list: [
    ['shopping-bags+jar', 'https://partner-1.example.com/'],
    ['delivery-truck+package', ''],
  ],
  mission_home: [['wrapped-gift+coin', '/site/user-profile/my-reward']],
};

/**
 * The link goes out as it stands in the table, so a banner with an empty link still appears, with
 * an empty field_ad_url.
 */
const banner = ([icons, link]: [string, string]) => ({
  field_ad_image_mobile: [picture(icons, '?plain&w=750&h=240')],
  field_ad_url: link,
});

/** One popup a screen: a tutorial for everybody, an advertisement for members. */
const POPUPS = {
  recipe_page: {
    bundle: 'popup_tutorial',
    entity_id: '9501',
    name: 'Save what you like',
    field_pm_t_description: 'Tap the bookmark of a recipe to keep it in a folder of your own.',
    field_pm_t_image: [
      media('bookmark+pot-of-food', '?w=600&h=400'),
      media('open-file-folder+spaghetti', '?w=600&h=400'),
    ],
    field_pm_t_video: [{ field_media_video_file: { absolute_url: '/site/videos/pancake.webm' } }],
  },
  home_page: {
    bundle: 'popup_ad_banner',
    entity_id: '9502',
    field_pm_t_image_mobile: media('wrapped-gift+party-popper+coin', '?plain&w=640&h=800'),
    field_redirect: '/mission',
  },
};

/** By screen location. */
export const popups = kept(({ start }) => new Map(start === 'empty' ? [] : Object.entries(POPUPS)));

/**
 * Gives a list of one popup or none, which the route sends as its results.
 */
const popupOf = (call: Call) => {
  // A request without a location looks up the empty text, which is no key of the map, and so gets
  // no popup.
  const popup = popups(call.world).get(call.query.get('location') ?? '');
  // The mark is looked up by entity_id, the same id the confirming route takes from its path; the
  // two must stay equal or a confirmed popup would come back.
  const isSeen = popup && isMarked(call, 'popup', popup.entity_id);
  return popup && !isSeen ? [popup] : [];
};

/** Advertisements and popups of the screens. */
export const banners: Routes = {
  'GET /content/api/en/ad-banner': ({ query }) => ({
    results: (BANNERS[query.get('section') ?? ''] ?? []).map(banner),
  }),
  'GET /content/api/popup/content': (call) => ({ results: popupOf(call) }),
  'POST /content/api/popup/content/:id/confirmed': (call) => {
    const member = signedIn(call);
    // Sets the mark only when it is not there yet, so confirming a second time gives the same good
    // answer as the first.
    if (!isMarked(call, 'popup', call.params.id)) setMark(call, 'popup', call.params.id, member);
    return done();
  },
  // What people look at, share and tap.
  'POST /content/api/action': () => done(),
};
