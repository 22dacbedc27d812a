/*
 * Combines the reducers of the features into the one state of the app. Each slice sees only its
 * own part of the state, while every action reaches all of them, which is how one reset action can
 * clear several slices at once.
 */
import { combineReducers } from '@reduxjs/toolkit';

import { appReducer } from './app/reducer';
import { articlesReducer } from './articles/reducer';
import { authenticationReducer } from './auth/reducer';
import { forumReducer } from './forum/reducer';
import { homeReducer } from './home/reducer';
import { i18nReducer } from './i18n/reducer';
import { metaDataReducer } from './metaData/reducer';
import { myArticlesReducer } from './myArticle/reducer';
import { myRecipesReducer } from './myRecipe/reducer';
import { notificationReducer } from './notification/reducer';
import { paymentAndAddressReducer } from './paymentAndAddress/reducer';
import { recipesReducer } from './recipes/reducer';
import { shopReducer } from './shop/reducer';
import { wevoDataReducer } from './wevo/reducer';

/**
 * The keys are the names that selectors take out of the state, as in ({ recipes }) =>
 * recipes.error, so renaming one changes every reader of that slice.
 */
export const rootReducer = combineReducers({
  app: appReducer,
  i18n: i18nReducer,
  auth: authenticationReducer,
  recipes: recipesReducer,
  home: homeReducer,
  articles: articlesReducer,
  myRecipe: myRecipesReducer,
  myArticle: myArticlesReducer,
  shop: shopReducer,
  forum: forumReducer,
  paymentAndAddress: paymentAndAddressReducer,
  notification: notificationReducer,
  metaData: metaDataReducer,
  wevo: wevoDataReducer,
});

/**
 * Derived from the reducer, so a slice added above shows up in the type by itself.
 */
export type RootState = ReturnType<typeof rootReducer>;
