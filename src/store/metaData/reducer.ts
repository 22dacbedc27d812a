/*
 * Remembers the fetched kinds. Screens sharing a request may each report a kind; duplicates don't
 * matter to the includes check.
 */
import { createReducer } from '@reduxjs/toolkit';

import { fetchDataCompleted } from './actions';
import type { MetaDataState } from './types';

const initialState: MetaDataState = { fetchedMetaData: [] };

export const metaDataReducer = createReducer(initialState, (builder) =>
  builder.addCase(fetchDataCompleted, (state, { payload }) => {
    state.fetchedMetaData.push(...(payload ?? []));
  }),
);
