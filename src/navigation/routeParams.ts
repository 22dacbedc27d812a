import type { SocialSignUpData } from '@/foundation/records/account';
import type {
  CreatedAccountRouteParams,
  ForgotPasswordRouteParams,
  LoginRouteParams,
  VerifiedReply,
  VerifyOtpRouteParams,
} from '@/foundation/records/accountRoutes';
import type {
  FilterRecipesParams,
  RecipesAllParams,
  ResourceDetailParams,
  SavedFolderParams,
} from '@/foundation/records/contentRoutes';
import type { EntityId } from '@/foundation/records/paging';
import type { ProductCategoryDetailParams } from '@/foundation/records/shopRoutes';

import type { UpdatePackage } from '@/platform/updates/types';

import type { ROUTE_NAMES as R, RouteName } from './routeNames';

import type { MENU, STACKS, StackName } from './stacks';

/** Lists of the web cart, which pass through the app unread. */
interface AppliedVouchers {
  appliedPromoCodes?: readonly unknown[];
  appliedVouchers?: readonly unknown[];
  arrayVoucherMapping?: readonly unknown[];
}

export interface ShoppingCartParams extends AppliedVouchers {
  /** The voucher that the member wants to use. */
  code?: string;
}

/**
 * What each screen is opened with. A screen without a line here takes nothing; one whose parameters may be left out says
 * `| undefined`.
 */
export interface RouteParams {
  [R.WEB_PAGE_VIEW]: { source: string };
  /** An address or the text of a page; without a title the page gives one. */
  [R.WEBVIEW]: { url?: string; html?: string; title?: string } | undefined;
  [R.UPDATE_ASSISTANT]: { hotFixPackageInfo: UpdatePackage } | undefined;
  [R.LOGIN]: LoginRouteParams | undefined;
  [R.REGISTER]: { data?: SocialSignUpData } | undefined;
  [R.CREATED_ACCOUNT]: CreatedAccountRouteParams;
  [R.VERIFY_OTP]: VerifyOtpRouteParams;
  [R.FORGOT_PASSWORD]: ForgotPasswordRouteParams;
  [R.RESET_PASSWORD]: VerifiedReply;
  /** Opened from the tier in the drawer, or from the cart with the vouchers that are applied there. */
  [R.MY_REWARDS]: ({ navigateFromUserLevel?: boolean } & AppliedVouchers) | undefined;
  [R.SHOPPING_CART]: ShoppingCartParams | undefined;
  /** The order to show on top of the list. */
  [R.MY_ORDER]: { orderId?: EntityId } | undefined;
  [R.PRODUCT_DETAIL]: { productId: EntityId };
  [R.RECIPES_ALL]: RecipesAllParams | undefined;
  [R.RECIPES_SEARCH]: RecipesAllParams | undefined;
  [R.FILTER_RECIPES]: FilterRecipesParams;
  [R.RECIPES_DETAIL]: ResourceDetailParams;
  [R.ARTICLE_DETAIL]: ResourceDetailParams;
  [R.MY_SAVED_RECIPE_FOLDER]: SavedFolderParams;
  [R.MY_SAVED_ARTICLE_FOLDER]: SavedFolderParams;
  [R.PRODUCT_CATE_DETAIL]: ProductCategoryDetailParams;
}

export type TabName = {
  [Key in keyof typeof R]: Key extends `TAB_${string}` ? (typeof R)[Key] : never;
}[keyof typeof R];

/** The entries of the main drawer. */
export type MenuName = typeof R.MAIN_STACK | (typeof MENU)[keyof typeof MENU][number];

/** Which routes a navigator holds. */
type Inside = { [Stack in StackName]: (typeof STACKS)[Stack][number] } & {
  [R.MAIN_DRAWER]: MenuName;
  [R.MAIN_TAB]: TabName;
};

/** Names a screen inside a navigator: `navigate(RECIPES_STACK, { screen: RECIPES_DETAIL, params })`. */
type Target<Name extends RouteName> = {
  [Screen in Name]: { screen: Screen } & (undefined extends OwnParams<Screen>
    ? { params?: ParamsOf<Screen> }
    : { params: ParamsOf<Screen> });
}[Name];

type OwnParams<Name extends RouteName> = Name extends keyof RouteParams ? RouteParams[Name] : undefined;

/** What a route may be opened with. */
export type ParamsOf<Name extends RouteName> =
  OwnParams<Name> | (Name extends keyof Inside ? Target<Inside[Name]> : never);

/** The properties of the screen behind a route. */
export interface ScreenProps<Name extends RouteName> {
  route: { key: string; name: Name; params: OwnParams<Name> };
}

/** What follows the name in a call: the parameters can be left out only where the route can do without. */
export type Rest<Name extends RouteName, More extends unknown[] = []> =
  undefined extends OwnParams<Name> ? [params?: ParamsOf<Name>, ...More] : [params: ParamsOf<Name>, ...More];
