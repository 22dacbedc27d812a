/*
 * Keeps the visit that is being explored and the availability flag. A second start replaces the
 * first visit.
 */
import { createReducer } from '@reduxjs/toolkit';

import * as actions from './actions';
import type { WevoState } from './types';

const initialState: WevoState = { exploringWevo: undefined, isFeatureAvailable: false };

export const wevoDataReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.startExploreWevo, (state, { payload: { currRoute, interactionType } }) => {
      // Picks these two fields, so anything else in the payload stays out of the state.
      state.exploringWevo = { currRoute, interactionType };
    })
    .addCase(actions.endExploreWevo, (state) => {
      state.exploringWevo = undefined;
    })
    .addCase(actions.updateFeatureIsAvailable, (state, { payload }) => {
      state.isFeatureAvailable = payload;
    }),
);
