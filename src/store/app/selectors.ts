/*
 * Reads single fields of the app slice, so that callers need not know where they are stored.
 * Objects and lists are returned as stored, never copied, so a result keeps its identity until the
 * reducer changes that field.
 */
import type { RootState } from '../rootReducer';

export const AppSelector = {
  getMainMenu: ({ app }: RootState) => app.mainMenu,
  getDisplayedPopupContent: ({ app }: RootState) => app.displayedPopupContent,
  // Can be null, so callers have to allow for that.
  getHistoriesSearch: ({ app }: RootState) => app.historiesSearch,
  getAppReady: ({ app }: RootState) => app.isAppReady,
  getDataCollectionRegister: ({ app }: RootState) => app.collectionRegister,
  getCountries: ({ app }: RootState) => app.countries,
  getCountryDefault: ({ app }: RootState) => app.countryDefault,
  getPollData: ({ app }: RootState) => app.pollData,
  getMainTabSafeBottomSpace: ({ app }: RootState) => app.mainTabSafeBottomSpace,
  getAppVersion: ({ app }: RootState) => app.appVersion,
  getAfterAuthRedirectData: ({ app }: RootState) => app.afterAuthRedirectData,
  getNeedAlertSetupBiometric: ({ app }: RootState) => app.needAlertSetupBiometric,
  // Undecided counts as true; a stored false stays false, because ?? replaces only null and
  // undefined.
  getNeedConfigGAUserInfo: ({ app }: RootState) => app.gaUserNeedUpdateInfo ?? true,
  // The fallback matters only for a state that lacks the field, which is then treated as a first
  // opening.
  getIsFirstTimeOpenApp: ({ app }: RootState) => app.isFirstTimeOpenApp ?? true,
  getHasLoggedIn: ({ app }: RootState) => app.hasLoggedIn ?? false,
};
