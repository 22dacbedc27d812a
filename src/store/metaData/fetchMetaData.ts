/*
 * Fetches the options that forms and filters offer and passes them to the store. fetchMetaData
 * works out which kinds are missing and asks for each through fetchOnce, which joins a request
 * already under way or starts one with fetchKind. Every kind ends as a ready action for the slice
 * that keeps it, so the caller only supplies dispatch and records the kinds it gets back.
 */
import type { Action } from '@reduxjs/toolkit';

import { CollectionDataType } from '@/foundation/constants/CollectionDataType';
import { OtherMetaDataType } from '@/foundation/constants/OtherMetaDataType';
import { dataCountries } from '@/foundation/data/dataCountries';
import { MetadataHelper } from '@/foundation/helpers/MetadataHelper';
import { articleRequests } from '@/services/articleRequests';
import { contentRequests } from '@/services/contentRequests';
import { recipeRequests } from '@/services/recipeRequests';

import { getCollectionDataRegisterSuccess, getCountriesSuccess } from '../app/actions';
import { getArticlesCategoriesSuccess } from '../articles/actions';
import { getFilterDataRecipeSuccess } from '../recipes/actions';

export type MetaDataKind = CollectionDataType | OtherMetaDataType;
/**
 * DATA_COLLECTION stands for all vocabularies together and has no request of its own;
 * fetchMetaData spreads it out before anything is fetched.
 */
type Fetched = Exclude<MetaDataKind, 'DATA_COLLECTION'>;

/** Where the store keeps the terms of each vocabulary. */
export const VOCABULARY_KEYS = {
  [CollectionDataType.INGREDIENT_UNIT]: 'ingredientUnit',
  [CollectionDataType.CUISINE]: 'cuisine',
  [CollectionDataType.DIETARY_PREFERENCES]: 'dietaryPreferences',
  [CollectionDataType.INGREDIENTS]: 'ingredients',
  [CollectionDataType.COOKING_LEVEL]: 'cookingLevel',
  [CollectionDataType.MEALTIME]: 'mealTime',
  [CollectionDataType.MEAL_TYPE]: 'mealType',
  [CollectionDataType.COOKING_METHOD]: 'cookingMethod',
  [CollectionDataType.SEASONAL]: 'seasonal',
  [CollectionDataType.TREND_JACKING]: 'trendJacking',
} as const;

const getCountries = async () => {
  // A failed request falls back on the built-in list, so this kind still counts as fetched and
  // isn't asked for again in this run.
  const countries = await contentRequests.getCountries().catch(() => dataCountries);
  // The default turns a missing default country into null.
  const [marked, countryDefault = null] = MetadataHelper.processCountriesMetadata(countries);
  return getCountriesSuccess({ countries: marked, countryDefault });
};

const getRecipeFilter = async () => {
  // Each group gets its position in the answer as index: the first 0, the second 1.
  const { data = [], map_key } = await recipeRequests.getFilterRecipeData();
  return getFilterDataRecipeSuccess({ data: data.map((group, index) => ({ ...group, index })), map_key });
};

const getVocabulary = async (type: CollectionDataType) => {
  const { results } = await contentRequests.getCollectionRegister(type);
  return getCollectionDataRegisterSuccess({ key: VOCABULARY_KEYS[type], data: results });
};

/** Gives what tells the store the options of one kind. */
const fetchKind = async (kind: Fetched): Promise<Action> => {
  switch (kind) {
    case OtherMetaDataType.COUNTRIES_DATA:
      return getCountries();
    case OtherMetaDataType.DATA_FILTER_RECIPE:
      return getRecipeFilter();
    case OtherMetaDataType.ARTICLE_CATEGORY:
      return getArticlesCategoriesSuccess(await articleRequests.getArticleCategory());
    default:
      return getVocabulary(kind);
  }
};

/**
 * Shared by the whole module, so requests are joined across screens.
 */
const underWay = new Map<Fetched, Promise<Action>>();

/** Screens that ask for a kind at the same time share one request. */
const fetchOnce = (kind: Fetched) => {
  // The entry goes once the request settles, well or badly, so a kind that failed can be asked for
  // anew. The removal runs later than the set below, even for a promise that settles at once.
  const asked = underWay.get(kind) ?? fetchKind(kind).finally(() => underWay.delete(kind));
  underWay.set(kind, asked);
  return asked;
};

/** Fetches what isn't held yet, all at once, and gives the kinds that came. What fails is tried again the next time. */
export const fetchMetaData = async (
  kinds: readonly MetaDataKind[],
  held: readonly string[],
  dispatch: (action: Action) => void,
): Promise<string[]> => {
  const vocabularies = Object.values(CollectionDataType);
  const asked = kinds.flatMap((kind) => (kind === OtherMetaDataType.DATA_COLLECTION ? vocabularies : [kind]));
  // The set drops kinds named twice: DATA_COLLECTION together with CUISINE asks for CUISINE once.
  // With CUISINE already held, the other vocabularies remain.
  const missing = [...new Set(asked)].filter((kind) => !held.includes(kind));
  // Each kind handles its own failure by giving an empty list, so one refusal neither rejects the
  // whole nor holds back the others. If the first of two fails, the result is [[], [second]],
  // flattened to the second alone.
  const fetched = await Promise.all(
    missing.map((kind) =>
      fetchOnce(kind).then(
        (action) => {
          // Dispatched as soon as this kind arrives, without waiting for the slower ones.
          dispatch(action);
          return [kind];
        },
        () => [],
      ),
    ),
  );
  return fetched.flat();
};
