/*
 * Holds, for each listed route, a function that requires the screen's module and returns the
 * component. `screenOf` gets here through `later`, asks `laterScreenOf` for the route's function
 * and calls it at once. Because each `require` stands inside a function, loading this table loads
 * none of the screens.
 */
import type { ComponentType } from 'react';

import { ROUTE_NAMES as R, type RouteName } from './routeNames';

/**
 * `any` because the screens take different props and share one table.
 */
type GetScreen = () => ComponentType<any>;

/** Which screen a route shows, but for the first ones of `screenOf.ts`. Each loads on its first visit. */
const SCREENS: Partial<Record<RouteName, GetScreen>> = {
  // The paths must stay literal strings: Metro collects modules by reading the `require` calls and
  // can't follow a computed path.
  [R.UPDATE_ASSISTANT]: () => require('./startUp/UpdateAssistant').UpdateAssistant,
  [R.MAINTENANCE_MODE]: () => require('./outages/MaintenanceMode').MaintenanceMode,
  [R.BACK_UP_WEB_VIEW]: () => require('./outages/BackUpWebviewScreen').BackUpWebviewScreen,
  [R.MAIN_DRAWER]: () => require('./drawer/MainDrawerNavigator').MainDrawerNavigator,
  [R.MAIN_TAB]: () => require('./tabs/MainTabScreen').MainTabScreen,

  [R.TAB_HOME]: () => require('@/screens/home/HomeScreen').HomeScreen,

  [R.TAB_RECIPE]: () => require('@/screens/content/recipes/RecipesScreen').RecipesScreen,
  [R.RECIPES_ALL]: () => require('@/screens/content/recipesAll/RecipesAllScreen').RecipesAllScreen,
  [R.RECIPES_SEARCH]: () => require('@/screens/content/recipesSearch/RecipesSearchScreen').RecipesSearchScreen,
  [R.FILTER_RECIPES]: () => require('@/screens/content/filterRecipes/FilterRecipesScreen').FilterRecipesScreen,
  [R.SHOPPING_CART]: () => require('@/screens/shop/webShop/ShoppingCartScreen').ShoppingCartScreen,
  [R.MY_ORDER]: () => require('@/screens/shop/webShop/MyOrderScreen').MyOrderScreen,
  [R.WEBVIEW]: () => require('@/screens/home/webview/WebviewScreen').WebviewScreen,
  [R.WEB_PAGE_VIEW]: () => require('@/screens/home/webPageView/WebPageView').WebPageView,
  // Five routes share this module. The first one visited loads it, and the others then take their
  // component from the same loaded module.
  [R.ABOUT_US]: () => require('@/screens/home/staticPages/infoPages').AboutUs,
  [R.CONTACT_US]: () => require('@/screens/home/staticPages/infoPages').ContactUs,
  [R.PRIVACY_POLICY]: () => require('@/screens/home/staticPages/infoPages').PrivacyPolicy,
  [R.TERM_AND_CONDITIONS]: () => require('@/screens/home/staticPages/infoPages').TermAndConditions,
  [R.MISSION_INSTRUCTION]: () => require('@/screens/home/staticPages/infoPages').MissionInstruction,
  [R.FAQ]: () => require('@/screens/home/staticPages/FAQ').FAQ,

  [R.LOGIN]: () => require('@/screens/account/login/LoginScreen').LoginScreen,
  [R.REQUIRE_LOGIN]: () => require('@/screens/account/requireLogin/RequireLoginScreen').RequireLoginScreen,
  [R.CREATED_ACCOUNT]: () => require('@/screens/account/createdAccount/CreatedAccountScreen').CreatedAccountScreen,
  [R.VERIFY_OTP]: () => require('@/screens/account/verifyOtp/VerifyOTPScreen').VerifyOTPScreen,
  [R.ONBOARDING_FORGOT_PASSWORD]: () =>
    require('@/screens/account/forgotPassword/OnboardingForgotPasswordScreen').OnboardingForgotPasswordScreen,
  [R.FORGOT_PASSWORD]: () => require('@/screens/account/forgotPassword/ForgotPasswordScreen').ForgotPasswordScreen,
  [R.RESET_PASSWORD]: () => require('@/screens/account/forgotPassword/ResetPasswordScreen').ResetPasswordScreen,
};

/**
 * Returns the function, not the component, so the caller has to call the result once more. A route
 * without a line above, such as GUIDELINE, gets PlainPage; a forgotten entry therefore shows that
 * page instead of failing, and the test over all routes doesn't notice it. The cast gives the type
 * back that `require` loses.
 */
export const laterScreenOf = (route: RouteName): GetScreen =>
  SCREENS[route] ?? (() => (require('./PlainPage') as typeof import('./PlainPage')).PlainPage);
