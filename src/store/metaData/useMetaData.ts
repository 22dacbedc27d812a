/*
 * Gives a screen the option lists it needs and fetches the missing ones on opening. The effect
 * compares the wanted kinds with those already fetched, has fetchMetaData dispatch the answers,
 * then records what came. The lists themselves are read from the store, so they fill in one by
 * one, before isReady turns true.
 */
import { useEffect, useState } from 'react';
import { useDispatch, useStore } from 'react-redux';

import type { CountryRecord } from '@/foundation/data/CountryRecord';
import type { ArticleCategory } from '@/foundation/records/articles';
import type { VocabularyTerm } from '@/foundation/records/content';

import { AppSelector } from '../app/selectors';
import { ArticlesSelector } from '../articles/selectors';
import { useAppSelector } from '../hooks';
import { RecipesSelector } from '../recipes/selectors';
import type { RootState } from '../rootReducer';
import { fetchDataCompleted } from './actions';
import { fetchMetaData, type MetaDataKind, VOCABULARY_KEYS } from './fetchMetaData';
import { MetaDataSelector } from './selectors';

type VocabularyKey = (typeof VOCABULARY_KEYS)[keyof typeof VOCABULARY_KEYS];

/**
 * Shared empties keep the same reference from one drawing to the next, so effects and memos that
 * depend on them don't run again.
 */
const NO_TERMS: VocabularyTerm[] = [];
const NO_CATEGORIES: ArticleCategory[] = [];
const NO_COUNTRY: Partial<CountryRecord> = {};

/**
 * The options of forms and filters. What the last run kept is there at once; what this run hasn't asked for yet is
 * fetched when the screen opens.
 */
export const useMetaData = (kinds: readonly MetaDataKind[]) => {
  const [isReady, setIsReady] = useState(false);
  const { getState } = useStore<RootState>();
  const dispatch = useDispatch();
  // Keeps the array of the first drawing. Callers may pass a new array each time, which as a
  // dependency would start the effect over; kinds changed later are therefore ignored.
  const [wanted] = useState(kinds);

  useEffect(() => {
    // Read once through getState, not subscribed to, so recording fetched kinds doesn't set off
    // another round.
    const held = MetaDataSelector.getFetchedMetaData(getState());
    void fetchMetaData(wanted, held, dispatch).then((fetched) => {
      dispatch(fetchDataCompleted(fetched));
      // Means that the attempt is over, not that all came: a failed kind leaves its list as it
      // was.
      setIsReady(true);
    });
  }, [wanted, getState, dispatch]);

  const dataCollection = useAppSelector(AppSelector.getDataCollectionRegister);
  const vocabularies = Object.fromEntries(
    Object.values(VOCABULARY_KEYS).map((key) => [key, dataCollection[key] ?? NO_TERMS]),
  ) as Record<VocabularyKey, VocabularyTerm[]>;

  return {
    isReady,
    dataCollection,
    ...vocabularies,
    articleCategory: useAppSelector(ArticlesSelector.getArticleList).categories ?? NO_CATEGORIES,
    countries: useAppSelector(AppSelector.getCountries),
    countryDefault: useAppSelector(AppSelector.getCountryDefault) ?? NO_COUNTRY,
    dataFilterRecipe: useAppSelector(RecipesSelector.getDataFilterRecipe),
    dataFilterRecipeMapKey: useAppSelector(RecipesSelector.getDataFilterMapKeyRecipe),
  };
};
