/*
 * Creates the app-wide actions for startup, reference data, search history, comments and small
 * interface flags. Some ask workers for work and answer through a callback in the payload, while
 * others carry a value that appReducer stores. Handlers are matched by the type string, so it has
 * to be unique in the app: two equal strings would set off the handlers of both.
 */
import { createAction } from '@reduxjs/toolkit';

import type { CountryRecord } from '@/foundation/data/CountryRecord';
import type { RedirectData } from '@/foundation/data/RedirectData';
import type { AppVersionRecord } from '@/foundation/records/AppVersionRecord';
import type { VocabularyTerm } from '@/foundation/records/content';
import type { PollRecord } from '@/foundation/records/polls';

import type * as payloads from './types';

/**
 * Sets isAppReady to false in the reducer; startupSuccess sets it to true again.
 */
export const startupRequest = createAction('STARTUP_APP_REQUEST');
export const startupSuccess = createAction('STARTUP_APP_SUCCESS');
export const getMainMenuSuccess = createAction<payloads.MainMenuItem[]>('GET_MAIN_MENU_SUCCESS');
/**
 * Null is a valid payload and is stored as it is.
 */
export const getAppVersionSuccess = createAction<AppVersionRecord[] | null>('GET_APP_VERSION_SUCCESS');
/**
 * The list and its default travel together, so the state never holds a new list beside an old
 * default.
 */
export const getCountriesSuccess = createAction<{ countries: CountryRecord[]; countryDefault: CountryRecord | null }>(
  'GET_COUNTRIES_SUCCESS',
);
/**
 * The key chooses the entry of collectionRegister to replace; entries under other keys stay.
 */
export const getCollectionDataRegisterSuccess = createAction<{ key: string; data: VocabularyTerm[] }>(
  'GET_COLLECTION_REGISTER_SUCCESS',
);
/** With true the polls are fetched for a guest too. */
export const getPollRequest = createAction<boolean | undefined>('GET_POLL_REQUEST');
export const getPollSuccess = createAction<PollRecord[]>('GET_POLL_SUCCESS');
/**
 * This and the next two actions have no case in appReducer. The stored historiesSearch changes
 * through getAppHistoriesKeywordSearchSuccess and resetAllCachingData.
 */
export const getAppHistoriesKeywordSearch = createAction('GET_HISTORIES_APP_SEARCH_REQUEST');
export const updateAppHistoriesKeywordSearch = createAction<{ data: string }>('UPDATE_HISTORIES_APP_SEARCH_REQUEST');
export const removeAppHistoriesKeywordSearch = createAction<{ data: string }>('REMOVE_KEYWORD_HISTORIES_APP_SEARCH');
export const getAppHistoriesKeywordSearchSuccess = createAction<string[] | null>('GET_HISTORIES_APP_SEARCH_SUCCESS');
export const getSearchSuggestionRequest = createAction<payloads.SuggestionPayload>('GET_SEARCH_SUGGESTION_REQUEST');

// What the member does with content: the workers alone answer.
export const trackingActionRequest = createAction<payloads.TrackingPayload>('TRACKING_ACTION_REQUEST');
export const submitCommentRequest = createAction<payloads.NewCommentPayload>('SUBMIT_COMMENT_REQUEST');
export const submitCommentForumRequest = createAction<payloads.NewForumCommentPayload>('SUBMIT_COMMENT_FORUM_REQUEST');
/**
 * The payload is the comment itself plus type and callback; the worker uses its ex_entity_id and
 * type to decide what to flag.
 */
export const submitLikeCommentRequest = createAction<payloads.LikeCommentPayload>('SUBMIT_LIKE_COMMENT_REQUEST');
export const submitUnLikeCommentRequest = createAction<payloads.LikeCommentPayload>('SUBMIT_UNLIKE_COMMENT_REQUEST');
export const editComment = createAction<payloads.EditCommentPayload>('EDIT_COMMENT');
export const deleteComment = createAction<payloads.DeleteCommentPayload>('DELETE_COMMENT');

export const updateMaintabSafeBottomSpace = createAction<number>('UPDATE_MAINTAB_SAFE_BOTTOM_SPACE');
/**
 * Dispatching it without a payload clears the remembered destination.
 */
export const needNavigateAfterAuthenticated = createAction<RedirectData | undefined>(
  'NEED_NAVIGATE_AFTER_AUTHENTICATED',
);
export const needAlertSetupBiometric = createAction<boolean>('NEED_ALERT_SETUP_BIOMETRIC');
export const needConfigGAUserInfo = createAction<boolean>('NEED_CONFIG_GA_USER_INFO');
/**
 * It needs no payload because the reducer only ever turns isFirstTimeOpenApp off.
 */
export const updateFirstTimeOpenApp = createAction('UPDATE_FIRST_TIME_OPEN_APP');
/**
 * Without a payload, or without the flag in it, the reducer stores false.
 */
export const updateUserHasLoggedIn = createAction<{ hasLoggedIn?: boolean } | undefined>('UPDATE_USER_HAS_LOGGED_IN');
/**
 * The record replaces an earlier one with the same key. A record without popupContent still
 * counts, as the sign that the location was asked.
 */
export const updateDisplayedPopupTutorial = createAction<payloads.DisplayedPopupRecord>(
  'UPDATE_DISPLAYED_POPUP_TUTORIAL',
);
/**
 * Dispatched bare, it empties the whole list. To drop single locations, pass isCLearAll false
 * together with their keys.
 */
export const clearDisplayedPopupTutorial = createAction<{ isCLearAll?: boolean; itemsToClear?: string[] } | undefined>(
  'CLEAR_DISPLAYED_POPUP_TUTORIAL',
);

/** Sign-out: every slice that holds a member's own data starts afresh. */
export const resetAllCachingData = createAction('RESET_ALL_CACHING_DATA', () => ({ payload: undefined }));
