/*
 * Reports which kinds of options were fetched, for later screens.
 */
import { createAction } from '@reduxjs/toolkit';

export const fetchDataCompleted = createAction<string[]>('FETCH_DATA_COMPLETED');
