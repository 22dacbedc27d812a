/*
 * Holds the inbox and the unread totals of notifications and messages. A loaded page merges into
 * the list and sets the notification total from the service, and between loads the badge actions
 * move the totals up or down.
 */
import { createReducer } from '@reduxjs/toolkit';

import { processListData } from '@/foundation/helpers/lists';

import { resetAllCachingData } from '../app/actions';
import { replaceItem } from '../pagedList';
import * as actions from './actions';
import type { NotificationState } from './types';

const initialState: NotificationState = {
  lstNotifications: undefined,
  totalUnreadNotifications: 0,
  totalUnreadMessages: 0,
};

/**
 * Adds a signed change and never falls below zero: held 2 with change -3 gives 0. A missing or
 * non-numeric value counts as 0.
 */
const badge = (held: number | undefined, change: number) => Math.max(0, (Number(held) || 0) + (Number(change) || 0));

export const notificationReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.getNotificationSuccess, (state, { payload }) => {
      // An answer without a page leaves list and total untouched.
      if (!payload) return;
      const [, merged] = processListData(state.lstNotifications, payload.results, payload.pager);
      state.lstNotifications = merged;
      state.totalUnreadNotifications = Number(payload.unread?.count) || 0;
    })
    .addCase(actions.addNotificaitonBadge, (state, { payload }) => {
      state.totalUnreadNotifications = badge(state.totalUnreadNotifications, payload);
    })
    .addCase(actions.addMessageBadge, (state, { payload }) => {
      state.totalUnreadMessages = badge(state.totalUnreadMessages, payload);
    })
    .addCase(actions.updateNotificationItem, (state, { payload }) => {
      // Until a list is loaded there is nothing to replace, and it stays undefined.
      if (state.lstNotifications) state.lstNotifications = replaceItem(state.lstNotifications, payload, 'id');
    })
    .addCase(actions.addNotificationItem, (state, { payload }) => {
      // Goes on top to keep the newest first. The unread total is moved separately, by
      // addNotificaitonBadge.
      state.lstNotifications = [payload, ...(state.lstNotifications ?? [])];
    })
    .addCase(resetAllCachingData, () => initialState),
);
