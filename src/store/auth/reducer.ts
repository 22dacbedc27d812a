/*
 * Keeps who is using the app, as a member or as a guest with a cart, along with the cart count and
 * what the sign-in screen remembers. A sign-in sets the user, and the record, session info and
 * games played are then written onto it, each guarded in case the user has gone in the meantime.
 * Signing out returns to the initial state except for three sign-in settings. Cart actions of the
 * shop are handled here too.
 */
import { createReducer } from '@reduxjs/toolkit';

import type { UserInfo } from '@/foundation/records/account';
import type { CartInfo } from '@/foundation/records/shop';

import { getCartInfoSuccess, getTokenCartGuestSuccess, updateQuanlityProductInCart } from '../shop/actions';
import * as actions from './actions';
import type { AuthState } from './types';

/**
 * `user` is undefined until someone signs in and again after sign-out; it turns to null once a
 * guest's cart token is stored.
 */
const initialState: AuthState = {
  user: undefined,
  guest: undefined,
  productsInCart: 0,
  lastLoginType: 'password',
  lastLoginInfo: undefined,
  isBiometricPromptEnable: false,
  needShowCompleteProfileCampaignMessage: undefined,
  dailyMissions: [],
};

/** The server's own `url` may be a bare path; one that isn't secure is never shown. */
const pictureAddress = ({ absolute_url, url }: NonNullable<UserInfo['user_picture']>) =>
  absolute_url || (url?.startsWith('https://') ? url : '');

/**
 * Sums quantities over all carts. Quantities of '2', 1 and null give 3, because `Number` reads
 * text and anything that isn't a number counts as 0. Missing carts or order items add nothing.
 */
const itemsInCart = (carts?: CartInfo) =>
  (carts ?? [])
    .flatMap(({ order_items }) => order_items ?? [])
    .reduce((sum, { quantity }) => sum + (Number(quantity) || 0), 0);

export const authenticationReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.loginSuccess, (state, { payload }) => {
      state.user = payload.userInfo;
    })
    .addCase(actions.getUserInfoSuccess, (state, { payload }) => {
      // An answer that comes after sign-out belongs to nobody.
      if (!state.user || !payload?.data) return;
      const picture = payload.data.user_picture ?? {};
      // `user_picture` must come after the spread, or the raw address would win. With no
      // `absolute_url`, a `url` of '/files/a.png' becomes an empty string.
      state.user.userInfo = { ...payload.data, user_picture: { ...picture, url: pictureAddress(picture) } };
      // Copying into a new object turns a missing `social_link` into an empty one.
      state.user.socialLink = { ...payload.social_link };
      state.user.isAdmin = payload.is_admin;
    })
    .addCase(actions.updateUserInfo, (state, { payload }) => {
      if (state.user?.userInfo) state.user.userInfo.field_u_play_game_times = payload;
    })
    .addCase(actions.updateUserWevoSessionInfo, (state, { payload }) => {
      if (state.user) state.user.wevoSessionInfo = payload;
    })
    .addCase(actions.logoutRequest, ({ isBiometricPromptEnable, lastLoginType, lastLoginInfo }) => ({
      ...initialState,
      isBiometricPromptEnable,
      lastLoginType,
      lastLoginInfo,
    }))
    .addCase(getTokenCartGuestSuccess, (state, { payload }) => {
      // A member who signed in while the guest's cart was being opened stays signed in.
      if (state.user?.access_token) return;
      state.user = null;
      state.guest = { cartToken: payload };
    })
    .addCase(getCartInfoSuccess, (state, { payload }) => {
      state.productsInCart = itemsInCart(payload);
    })
    .addCase(updateQuanlityProductInCart, (state, { payload }) => {
      // The payload is a difference, not a total: 3 items and a payload of -1 leave 2. The next
      // `getCartInfoSuccess` replaces the result with a fresh sum.
      state.productsInCart += payload;
    })
    .addCase(actions.updateBiometricPromptEnable, (state, { payload }) => {
      state.isBiometricPromptEnable = payload;
    })
    .addCase(actions.onSaveLoginType, (state, { payload }) => {
      state.lastLoginType = payload;
    })
    .addCase(actions.saveLastLogin, (state, { payload }) => {
      state.lastLoginInfo = payload;
    })
    .addCase(actions.updateNeedShowCompleteProfileCampaignMessage, (state, { payload }) => {
      state.needShowCompleteProfileCampaignMessage = payload;
    })
    .addCase(actions.updateListDailyMission, (state, { payload }) => {
      state.dailyMissions = payload;
    }),
);
