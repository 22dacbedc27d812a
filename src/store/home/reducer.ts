/*
 * Keeps the last content of each home carousel, so that an empty answer doesn't wipe what is
 * there. The handlers destructure homepageCarousel from the Immer draft and write to its fields;
 * assigning to the destructured name itself would change nothing.
 */
import { createReducer } from '@reduxjs/toolkit';

import * as actions from './actions';
import type { HomeState } from './types';

const initialState: HomeState = { homepageCarousel: {} };

export const homeReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.getNormalHomeCarouselSuccess, ({ homepageCarousel }, { payload }) => {
      // A record whose field_type is neither 'article' nor 'shop' matches no line and is dropped.
      if (payload?.field_type === 'article') homepageCarousel.articleCarousel = payload;
      if (payload?.field_type === 'shop') homepageCarousel.shopCarousel = payload;
    })
    .addCase(actions.getRecipeHomeCarouselSuccess, ({ homepageCarousel }, { payload }) => {
      if (payload) homepageCarousel.recipeHomeCarousel = payload;
    })
    .addCase(actions.getEventHomeCarouselSuccess, ({ homepageCarousel }, { payload }) => {
      if (payload?.type === 'up_coming') homepageCarousel.eventUpcomingCarousel = payload.data;
      if (payload?.type === 'live_now') homepageCarousel.eventLiveCarousel = payload.data;
    })
    .addCase(actions.getForumTopicHomeCarouselSuccess, ({ homepageCarousel }, { payload }) => {
      if (payload) homepageCarousel.forumTopicCarousel = payload.results;
    }),
);
