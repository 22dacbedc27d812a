/*
 * Translates an address of the web site into the type, action and data that `destinationOf`
 * understands. The domain is cut off, the rest is split into path and query, and the first path
 * part selects a function in PAGES that gets the next two parts and the query. The types and
 * actions written here are keys of the tables in `destinations.ts`, so a name changed on one side
 * has to change on the other.
 */
import type { RedirectData } from '@/foundation/data/RedirectData';
import { settings } from '@/foundation/settings';

type Query = Partial<Record<string, string>>;
type Page = (second: string | undefined, third: string | undefined, query: Query) => RedirectData | undefined;

const to = (type: string, action = 'none', data: object = {}): RedirectData => ({ type, action, data });

const tab = (action: string) => to('home_page', action);
const staticPage = (action: string) => () => to('static_page', action);
/**
 * The id is nested on purpose: recipes/5 gives { data: { entity_id: '5' } }, and the whole object
 * becomes the parameters of the detail screen.
 */
const content = (type: string, id: string) => to(type, 'none', { data: { entity_id: id } });

/**
 * These are called one level deeper, so their first argument is the third path part:
 * user-profile/my-recipe/upload calls 'my-recipe' with 'upload'.
 */
const MY_PAGES: Partial<Record<string, Page>> = {
  'my-referral-code': () => to('user', 'my_referral_code'),
  'my-reward': (part, _, { name = '' }) =>
    part === 'redeem-points'
      ? to('user', 'voucher_detail', { code: name.replaceAll('+', ' '), autoRedeem: true })
      : to('user', 'my_reward'),
  'my-recipe': (part) =>
    to('user', { create: 'create_recipe', upload: 'my_uploaded_recipe' }[part ?? ''] ?? 'my_recipe'),
  'my-article': (part) =>
    to('user', { create: 'create_article', upload: 'my_uploaded_article' }[part ?? ''] ?? 'my_article'),
};

/** The pages of the web site by the first part of their path. */
const PAGES: Partial<Record<string, Page>> = {
  'user-profile': (page, part, query) =>
    page ? (MY_PAGES[page]?.(part, undefined, query) ?? to('user', 'my_reward')) : undefined,
  recipes: (id) => (id ? content('recipe', id) : tab('recipe_tab')),
  articles: (id) => (id ? content('article', id) : tab('article_tab')),
  forum(part, id) {
    if (part === 'profile' && id) return to('forum', 'people_info', { uid: id });
    return part === 'discussion' && id ? to('forum', 'none', { id }) : tab('forum_tab');
  },
  product(part, id) {
    // Both product/detail/9 and product/9 give '9'. For product/brand/4 this would be 'brand',
    // which is why that case returns before `product` is used.
    const product = part === 'detail' ? id : part;
    if (part === 'brand') return id ? to('shop', 'brand_detail', { data: { tid: id }, isBrand: true }) : undefined;
    return product ? to('shop', 'back_to_available', { data: { entity_id: product } }) : undefined;
  },
  events(part, id) {
    const event = part === 'livestream' ? id : part;
    return event ? to('event', 'none', { id: event }) : tab('event_tab');
  },
  dine: () => tab('wevo_tab'),
  'special-campaign': (code) => (code ? to('user', 'special_campaign', { campaignCode: code }) : undefined),
  shop: () => tab('shop_tab'),
  // A type other than 'phone' counts as 'email'. Without a type the data stays empty, and that is
  // what leads guests to the onboarding page.
  forgot: (_, __, { type, value = '' }) =>
    to('forgot_password', 'none', type ? { type: type === 'phone' ? 'sms' : 'email', value } : {}),
  mission: () => to('general', 'daily_mission'),
  'about-us': staticPage('about_us'),
  'contact-us': staticPage('contact_us'),
  faqs: staticPage('faqs'),
  'term-of-service': staticPage('term_of_service'),
  'privacy-policy': staticPage('privacy_policy'),
  guideline: staticPage('guideline'),
  'report-an-issue': staticPage('report_an_issue'),
  partner: (storeId) => (storeId ? to('partner', 'none', { storeId }) : undefined),
};

/** Values stay as they are written in the address. */
const readQuery = (query = ''): Query =>
  Object.fromEntries(
    query.split('&').map((pair) => {
      // Only the first '=' separates name and value: in value=a=b the value is 'a=b'.
      const [name, ...value] = pair.split('=');
      return [name, value.join('=')];
    }),
  );

/** What a link to the web site asks for; nothing for any other address. */
export const processDeepLinkingData = (address: string): RedirectData | undefined => {
  if (!address.includes(settings.WEB_DOMAIN)) return undefined;
  // The fragment goes first, so that it ends up neither in an id nor in a query value:
  // articles/7#comments leaves articles/7.
  const [path = '', query] = address.replace(settings.WEB_DOMAIN, '').split('#')[0]!.split('?');
  // Dropping empty parts makes 'recipes/' the same as 'recipes', which opens the tab instead of a
  // recipe without an id.
  const [page = '', second, third] = path.split('/').filter(Boolean);
  const find = Object.hasOwn(PAGES, page) ? PAGES[page] : undefined;
  // A page that is unknown or lacks its id still gives a request, 'general' with 'none', for which
  // no table has a destination. Undefined is kept for addresses outside the site.
  return find?.(second, third, readQuery(query)) ?? to('general');
};
