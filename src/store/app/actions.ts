import { createAction } from '@reduxjs/toolkit';

import type { CountryRecord } from '@/foundation/data/CountryRecord';
import type { RedirectData } from '@/foundation/data/RedirectData';

import type { AppVersionRecord, DisplayedPopupRecord, MainMenuItem, PollRecord, VocabularyTerm } from './types';

export const startupRequest = createAction('STARTUP_APP_REQUEST');
export const startupSuccess = createAction('STARTUP_APP_SUCCESS');
export const getMainMenuSuccess = createAction<MainMenuItem[]>('GET_MAIN_MENU_SUCCESS');
export const getAppVersionSuccess = createAction<AppVersionRecord[] | null>('GET_APP_VERSION_SUCCESS');
export const getCountriesSuccess = createAction<{ countries: CountryRecord[]; countryDefault: CountryRecord | null }>(
  'GET_COUNTRIES_SUCCESS',
);
export const getCollectionDataRegisterSuccess = createAction<{ key: string; data: VocabularyTerm[] }>(
  'GET_COLLECTION_REGISTER_SUCCESS',
);
export const getPollSuccess = createAction<PollRecord[]>('GET_POLL_SUCCESS');
export const getAppHistoriesKeywordSearchSuccess = createAction<string[] | undefined>(
  'GET_HISTORIES_APP_SEARCH_SUCCESS',
);
export const updateMaintabSafeBottomSpace = createAction<number>('UPDATE_MAINTAB_SAFE_BOTTOM_SPACE');
export const needNavigateAfterAuthenticated = createAction<RedirectData | undefined>(
  'NEED_NAVIGATE_AFTER_AUTHENTICATED',
);
export const needAlertSetupBiometric = createAction<boolean>('NEED_ALERT_SETUP_BIOMETRIC');
export const needConfigGAUserInfo = createAction<boolean>('NEED_CONFIG_GA_USER_INFO');
export const updateFirstTimeOpenApp = createAction('UPDATE_FIRST_TIME_OPEN_APP');
export const updateUserHasLoggedIn = createAction<{ hasLoggedIn?: boolean } | undefined>('UPDATE_USER_HAS_LOGGED_IN');
export const updateDisplayedPopupTutorial = createAction<DisplayedPopupRecord>('UPDATE_DISPLAYED_POPUP_TUTORIAL');
export const clearDisplayedPopupTutorial = createAction<{ isCLearAll?: boolean; itemsToClear?: string[] } | undefined>(
  'CLEAR_DISPLAYED_POPUP_TUTORIAL',
);

/** Sign-out: every slice that holds a member's own data starts afresh. */
export const resetAllCachingData = createAction('RESET_ALL_CACHING_DATA', () => ({ payload: undefined }));
