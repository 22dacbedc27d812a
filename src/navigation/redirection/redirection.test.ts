/*
 * Runs links through both steps, `processDeepLinkingData` and then `destinationOf`, and compares
 * the resulting place as one line of text. The tables of cases cover links that treat everybody
 * alike and links that send guests to the sign-in. Requests that come without a link are given to
 * `destinationOf` directly. Nothing navigates, so no navigator has to be set up.
 */
import { destinationOf } from './destinations';
import { processDeepLinkingData } from './processDeepLinkingData';

// Jest lifts this above the imports, so the parser already sees the made-up domain. Its closing
// slash matters: `way` appends the path right behind it.
jest.mock('@/foundation/settings', () => ({ settings: { WEB_DOMAIN: 'https://tav.example/' } }));

/** The way in one line: where it starts, the screen, what that is opened with. */
const way = (address: string, isMember: boolean) => {
  // 'nowhere' stands for both failures, an address that gives no request and a request that gives
  // no destination.
  const target = processDeepLinkingData(`https://tav.example/${address}`);
  const to = target && destinationOf(target, isMember);
  if (!to) return 'nowhere';
  if ('tab' in to) return `tab ${to.tab}`;
  const start = 'menu' in to ? to.menu : to.page;
  // Absent parts are filtered out, so faqs reads just 'FAQ'. An empty parameter object is still
  // written, as '{}'.
  return [start, to.screen, to.params && JSON.stringify(to.params)].filter(Boolean).join(' ');
};

// Besides plain pages, the cases hold the edges: a trailing slash, a fragment, a missing id, and
// 'constructor', which every object inherits and which must not be found as a page.
test.each([
  ['recipes/5?from=mail', 'RECIPES_STACK RECIPES_DETAIL {"data":{"entity_id":"5"}}'],
  ['recipes', 'tab Recipes'],
  ['recipes/', 'tab Recipes'],
  ['articles/7#comments', 'ARTICLE_STACK ARTICLE_DETAIL {"data":{"entity_id":"7"}}'],
  ['forum/discussion/3', 'FORUM_STACK DISCUSSION_DETAIL {"id":"3"}'],
  ['forum/profile/12', 'FORUM_STACK FORUM_USER_PROFILE {"uid":"12"}'],
  ['forum/discussion', 'tab Forum'],
  ['product/detail/9', 'PRODUCT_STACK PRODUCT_DETAIL {"productId":"9"}'],
  ['product/9', 'PRODUCT_STACK PRODUCT_DETAIL {"productId":"9"}'],
  ['product/brand/4', 'PRODUCT_STACK PRODUCT_CATE_DETAIL {"data":{"tid":"4"},"isBrand":true}'],
  ['events/livestream/6', 'EVENT_STACK EVENT_DETAIL {"id":"6"}'],
  ['events/6', 'EVENT_STACK EVENT_DETAIL {"id":"6"}'],
  ['events/livestream', 'tab Event'],
  ['partner/2', 'PRODUCT_STACK PARTNER_SHOP_SCREEN {"storeId":"2"}'],
  ['shop', 'tab Shop'],
  ['faqs', 'FAQ'],
  ['guideline', 'FORUM_STACK GUIDELINE'],
  ['', 'nowhere'],
  ['product', 'nowhere'],
  ['constructor/toString', 'nowhere'],
])('the link "%s" leads everybody to %s', (address, expected) => {
  // Comparing both answers at once shows in a failure whether the member, the guest or both went
  // astray.
  expect([way(address, true), way(address, false)]).toEqual([expected, expected]);
});

test.each([
  ['user-profile/my-referral-code', 'REFERRAL_CODE'],
  [
    'user-profile/my-reward/redeem-points?name=Free+mug',
    'MY_REWARD_STACK REDEEM_POINT_DETAIL {"code":"Free mug","autoRedeem":true}',
  ],
  ['user-profile/my-recipe/upload', 'MY_RECIPE_STACK MY_RECIPE {"title":"MY_UPLOADED_RECIPE"}'],
  ['user-profile/my-article/create', 'MY_ARTICLE_STACK CREATE_NEW_ARTICLE'],
  ['user-profile/anything', 'MY_REWARD_STACK'],
  ['special-campaign/easter', 'MY_REWARD_STACK SPECIAL_CAMPAIGN {"campaignCode":"easter"}'],
  ['dine', 'tab Wevo'],
])('the link "%s" leads members to %s, and guests there through the sign-in', (address, expected) => {
  expect(way(address, true)).toBe(expected);
  // Only the beginning is compared, because the remembered request follows it in the parameters.
  expect(way(address, false)).toContain('AUTHENTICATE_STACK LOGIN {"needRedirect":true');
});

test('a forgotten password', () => {
  const link = 'forgot?type=phone&value=9171234567';
  expect(way(link, false)).toBe('AUTHENTICATE_STACK FORGOT_PASSWORD {"type":"sms","value":"9171234567"}');
  expect(way('forgot', false)).toBe('AUTHENTICATE_STACK ONBOARDING_FORGOT_PASSWORD {}');
  // A member's own data is nested under `data` behind the flag, so the check stops at the flag.
  expect(way(link, true)).toContain('MY_PROFILE_STACK MY_PROFILE {"needCheckUserForgotInfo":true');
});

test('messages name places that no link does', () => {
  // Leaves `data` out, so these cases also cover the empty object that `destinationOf` puts in its
  // place.
  const to = (type: string, action: string, isMember = true) => destinationOf({ type, action }, isMember);
  expect(to('shop', 'order_confirm')).toMatchObject({ menu: 'MY_ORDER' });
  // Guests fall through to the shared `shop`, whose switch has no case for orders.
  expect(to('shop', 'order_confirm', false)).toBeUndefined();
  expect(to('crm', 'none')).toMatchObject({ screen: 'MY_VOUCHER_DETAIL' });
  expect(to('post', 'upload_article')).toMatchObject({ screen: 'ARTICLE_DETAIL' });
  expect(to('general', 'daily_mission')).toMatchObject({ screen: 'DAILY_MISSION' });
  expect(to('forum', 'join_group')).toMatchObject({ screen: 'FORUM_GROUP_DETAIL' });
});

test('other addresses are none of the app', () => {
  // Undefined, not a 'general' request, is what makes `openLink` leave the address alone.
  expect(processDeepLinkingData('https://other.example/recipes/5')).toBeUndefined();
});
