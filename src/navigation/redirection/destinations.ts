/*
 * Turns a request of type, action and data into a Destination, without navigating itself.
 * `destinationOf` chooses the table for members or guests, looks the type up there and calls the
 * handler it finds, which often looks the action up in a second table. Undefined from any of these
 * steps means that the request leads nowhere. Nothing here changes at run time, so the answer
 * depends on the arguments alone.
 */
import type { RedirectData } from '@/foundation/data/RedirectData';

import { ROUTE_NAMES as R, type RouteName } from '../routeNames';
import type { MenuName, TabName } from '../routeParams';

/** Where a redirection leads: an entry of the drawer, a tab, or a page above the tabs. */
export type Destination =
  | { menu: MenuName; screen?: RouteName; params?: object }
  | { tab: TabName }
  | { page: RouteName; screen?: RouteName; params?: object };

type Data = Partial<Record<string, any>>;
type Find = (action: string, data: Data) => Destination | undefined;
type Table = Partial<Record<string, Find>>;

/**
 * With a screen, the parameters belong to that inner screen; without one, to the route itself.
 */
const page = (route: RouteName, screen?: RouteName, params?: object): Destination => ({ page: route, screen, params });
/**
 * Parameters count only together with a screen: `navigateToFunction` drops them for a bare menu
 * entry.
 */
const menu = (entry: MenuName, screen?: RouteName, params?: object): Destination => ({ menu: entry, screen, params });

/** What comes from outside may name anything, also what every object has. */
const pick = <Value>(table: Partial<Record<string, Value>>, key: string) =>
  Object.hasOwn(table, key) ? table[key] : undefined;

const recipe: Find = (_, data) => page(R.RECIPES_STACK, R.RECIPES_DETAIL, data);
const article: Find = (_, data) => page(R.ARTICLE_STACK, R.ARTICLE_DETAIL, data);

const TABS: Partial<Record<string, TabName>> = {
  recipe_tab: R.TAB_RECIPE,
  article_tab: R.TAB_ARTICLE,
  shop_tab: R.TAB_SHOP,
  forum_tab: R.TAB_FORUM,
  event_tab: R.TAB_EVENT,
  wevo_tab: R.TAB_DINE_WEVO,
};

const FORUM_SCREENS: Partial<Record<string, RouteName>> = {
  join_group: R.FORUM_GROUP_DETAIL,
  people_info: R.FORUM_USER_PROFILE,
};

const STATIC_PAGES: Partial<Record<string, Destination>> = {
  about_us: menu(R.ABOUT_US),
  contact_us: menu(R.CONTACT_US),
  faqs: menu(R.FAQ),
  report_an_issue: menu(R.REPORT_ISSUE),
  term_of_service: menu(R.TERM_AND_CONDITIONS),
  privacy_policy: menu(R.PRIVACY_POLICY),
  guideline: page(R.FORUM_STACK, R.GUIDELINE),
};

/**
 * Only members get here, through `user` in MEMBER. The entries are functions because some hand the
 * request's data on to their screen.
 */
const OWN_PAGES: Partial<Record<string, (data: Data) => Destination>> = {
  my_referral_code: () => menu(R.REFERRAL_CODE),
  voucher_detail: (data) => menu(R.MY_REWARD_STACK, R.REDEEM_POINT_DETAIL, data),
  special_campaign: (data) => menu(R.MY_REWARD_STACK, R.SPECIAL_CAMPAIGN, data),
  my_reward: () => menu(R.MY_REWARD_STACK),
  new_user_rewards: () => menu(R.MY_PROFILE_STACK, R.MY_PROFILE, { needEditProfile: true }),
  my_recipe: () => menu(R.MY_RECIPE_STACK),
  my_article: () => menu(R.MY_ARTICLE_STACK),
  create_recipe: () => menu(R.MY_RECIPE_STACK, R.CREATE_NEW_RECIPE),
  create_article: () => menu(R.MY_ARTICLE_STACK, R.CREATE_NEW_ARTICLE),
  my_uploaded_recipe: () => menu(R.MY_RECIPE_STACK, R.MY_RECIPE, { title: 'MY_UPLOADED_RECIPE' }),
  my_uploaded_article: () => menu(R.MY_ARTICLE_STACK, R.MY_ARTICLE, { title: 'MY_UPLOADED_ARTICLE' }),
};

/**
 * MEMBER and GUEST spread this first, so an entry of their own with the same type replaces the one
 * here.
 */
const EVERYONE: Table = {
  recipe,
  article,
  // Any action without a line in FORUM_SCREENS opens a discussion, also the 'none' that links
  // send: forum/discussion/3 arrives with { id: '3' }.
  forum: (action, data) => page(R.FORUM_STACK, pick(FORUM_SCREENS, action) ?? R.DISCUSSION_DETAIL, data),
  event: (_, data) => page(R.EVENT_STACK, R.EVENT_DETAIL, data),
  shop(action, data) {
    switch (action) {
      case 'back_to_available':
      case 'suggest_product':
      case 'suggest_shop':
        // The id sits one level down, in the `data` inside the request's data. Without that inner
        // object productId is undefined, but nothing throws.
        return page(R.PRODUCT_STACK, R.PRODUCT_DETAIL, { productId: data.data?.entity_id });
      case 'brand_detail':
        return page(R.PRODUCT_STACK, R.PRODUCT_CATE_DETAIL, data);
    }
  },
  home_page(action) {
    const tab = pick(TABS, action);
    // An unknown action has to give undefined: a `{ tab: undefined }` would still pass the `'tab'
    // in to` checks of the callers.
    return tab && { tab };
  },
  static_page: (action) => pick(STATIC_PAGES, action),
  partner: (_, data) => page(R.PRODUCT_STACK, R.PARTNER_SHOP_SCREEN, data),
};

const MEMBER: Table = {
  ...EVERYONE,
  post: (action, data) => pick<Find>({ upload_recipe: recipe, upload_article: article }, action)?.(action, data),
  message: (_, data) => menu(R.MESSAGES_STACK, R.PRIVATE_MESSAGING, data),
  // Replaces the shared `shop`, so it must pass on what it doesn't know, or members would lose the
  // product and brand pages.
  shop(action, data) {
    if (action === 'order_confirm' || action === 'order_delivered') return menu(R.MY_ORDER);
    return action === 'oos' ? page(R.SHOPPING_CART, undefined, data) : EVERYONE.shop!(action, data);
  },
  user: (action, data) => pick(OWN_PAGES, action)?.(data),
  forgot_password: (_, data) => menu(R.MY_PROFILE_STACK, R.MY_PROFILE, { needCheckUserForgotInfo: true, data }),
  crm: (_, data) => menu(R.MY_REWARD_STACK, R.MY_VOUCHER_DETAIL, data),
  general: (action, data) =>
    action === 'daily_mission' ? page(R.DAILY_MISSION_STACK, R.DAILY_MISSION, data) : undefined,
};

/** Asks for a sign-in that remembers where the guest was going. */
const signIn = (redirectData: RedirectData) =>
  page(R.AUTHENTICATE_STACK, R.LOGIN, { needRedirect: true, redirectData });

const GUEST: Table = {
  ...EVERYONE,
  // The type decides between the two pages: a link with type=phone arrives as 'sms' and opens
  // FORGOT_PASSWORD, a bare one opens the onboarding page.
  forgot_password: (_, data) =>
    page(R.AUTHENTICATE_STACK, data.type ? R.FORGOT_PASSWORD : R.ONBOARDING_FORGOT_PASSWORD, data),
};

/**
 * GUEST has no entry for these three types, so without this check guests would get nowhere instead
 * of to the sign-in. The tab needs its own condition because TABS is shared and would let guests
 * in.
 */
const needsMember = ({ type, action }: RedirectData) =>
  ['post', 'message', 'user'].includes(type) || (type === 'home_page' && action === 'wevo_tab');

/**
 * The sign-in check comes before the lookup and keeps the whole target, so the login page receives
 * the original request. Missing data becomes {}, which lets handlers read `data.type` without a
 * check.
 */
export const destinationOf = (target: RedirectData, isMember: boolean): Destination | undefined => {
  if (!isMember && needsMember(target)) return signIn(target);
  return pick(isMember ? MEMBER : GUEST, target.type)?.(target.action, (target.data ?? {}) as Data);
};
