/*
 * Holds the state that belongs to the app as a whole, such as menu, countries, polls, popups and
 * first-run flags. Redux Toolkit runs the cases on Immer drafts, so assigning to state or pushing
 * to a list is how a change is made, and the previous state stays untouched. Plain values are
 * overwritten by the payload, while the collection register and the popup list are updated by key.
 */
import { createReducer } from '@reduxjs/toolkit';

import * as actions from './actions';
import { builtInMenu } from './builtInMenu';
import type { AppState } from './types';

/**
 * The built-in menu gives the app something to show until getMainMenuSuccess replaces it.
 * gaUserNeedUpdateInfo starts undefined, which its selector reads as true.
 */
const initialState: AppState = {
  mainMenu: builtInMenu,
  isAppReady: false,
  collectionRegister: {},
  historiesSearch: [],
  countries: [],
  countryDefault: null,
  pollData: [],
  mainTabSafeBottomSpace: 0,
  appVersion: null,
  afterAuthRedirectData: undefined,
  needAlertSetupBiometric: false,
  gaUserNeedUpdateInfo: undefined,
  isFirstTimeOpenApp: true,
  hasLoggedIn: false,
  displayedPopupContent: [],
};

export const appReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.startupRequest, (state) => {
      // A true left over from before must not count while a new start is still running.
      state.isAppReady = false;
    })
    .addCase(actions.startupSuccess, (state) => {
      state.isAppReady = true;
    })
    .addCase(actions.getMainMenuSuccess, (state, { payload }) => {
      state.mainMenu = payload;
    })
    .addCase(actions.getCollectionDataRegisterSuccess, (state, { payload }) => {
      // Only the entry under this key is replaced, and as a whole; its old terms are not merged
      // with the new ones.
      if (payload) state.collectionRegister[payload.key] = payload.data;
    })
    .addCase(actions.getCountriesSuccess, (state, { payload }) => {
      // Without a payload the present countries and default stay.
      if (!payload) return;
      state.countries = payload.countries;
      state.countryDefault = payload.countryDefault;
    })
    .addCase(actions.getPollSuccess, (state, { payload }) => {
      state.pollData = payload;
    })
    .addCase(actions.getAppHistoriesKeywordSearchSuccess, (state, { payload }) => {
      state.historiesSearch = payload;
    })
    .addCase(actions.getAppVersionSuccess, (state, { payload }) => {
      state.appVersion = payload;
    })
    .addCase(actions.updateMaintabSafeBottomSpace, (state, { payload }) => {
      state.mainTabSafeBottomSpace = payload;
    })
    .addCase(actions.needNavigateAfterAuthenticated, (state, { payload }) => {
      state.afterAuthRedirectData = payload;
    })
    .addCase(actions.needAlertSetupBiometric, (state, { payload }) => {
      state.needAlertSetupBiometric = payload;
    })
    .addCase(actions.needConfigGAUserInfo, (state, { payload }) => {
      state.gaUserNeedUpdateInfo = payload;
    })
    .addCase(actions.updateFirstTimeOpenApp, (state) => {
      state.isFirstTimeOpenApp = false;
    })
    .addCase(actions.updateUserHasLoggedIn, (state, { payload }) => {
      // A bare dispatch resets the flag to false.
      state.hasLoggedIn = payload?.hasLoggedIn ?? false;
    })
    .addCase(actions.updateDisplayedPopupTutorial, (state, { payload }) => {
      if (!payload) return;
      // findIndex gives -1 when the key is new.
      const at = state.displayedPopupContent.findIndex(({ key }) => key === payload.key);
      // This keeps one entry per key: with A and B stored, a new B takes over index 1, while C is
      // appended.
      if (at < 0) state.displayedPopupContent.push(payload);
      else state.displayedPopupContent[at] = payload;
    })
    .addCase(actions.clearDisplayedPopupTutorial, (state, { payload }) => {
      // The defaults make a missing payload mean "clear everything".
      const { isCLearAll = true, itemsToClear = [] } = payload ?? {};
      // Single entries go only when isCLearAll is false and at least one key is given. With A, B
      // and C stored, isCLearAll false and ['B'] leave A and C; ['B'] alone empties the list,
      // because isCLearAll then defaults to true.
      const some = !isCLearAll && itemsToClear.length > 0;
      state.displayedPopupContent = some
        ? state.displayedPopupContent.filter(({ key }) => !itemsToClear.includes(key))
        : [];
    })
    .addCase(actions.resetAllCachingData, (state) => {
      // The search history is the one field emptied at sign-out; the menu, countries and flags
      // stay.
      state.historiesSearch = [];
    }),
);
