/*
 * The actions by which the wevo reducer sets or clears the visit and stores the availability flag.
 */
import { createAction } from '@reduxjs/toolkit';

import type { ExploringWevoInfo } from './types';

export const startExploreWevo = createAction<ExploringWevoInfo>('START_EXPLORE_WEVO');
export const endExploreWevo = createAction('END_EXPLORE_WEVO');
export const updateFeatureIsAvailable = createAction<boolean>('UPDATE_WEVO_FEATURE_IS_AVAILABLE');
