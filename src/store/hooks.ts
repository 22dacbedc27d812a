import { type ActionCreatorsMapObject, bindActionCreators } from '@reduxjs/toolkit';
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import type { RootState } from './rootReducer';

/** Reads the store through a selector; the caller is drawn again when the result changes. */
export const useAppSelector = <Selected>(selector: (state: RootState) => Selected): Selected => useSelector(selector);

/**
 * Binds action creators to the store. The record is made once and stays the same for the life of the screen, so it can
 * be passed on.
 */
export const useAction = <Creators extends ActionCreatorsMapObject>(creators: Creators): Creators => {
  const dispatch = useDispatch();
  const [bound] = useState(() => bindActionCreators(creators, dispatch));
  return bound;
};
