/*
 * Carries the answers that fill the carousels of the home screen. Each payload may be undefined,
 * and the home reducer then keeps what it already shows.
 */
import { createAction } from '@reduxjs/toolkit';

import type { ForumTopic } from '@/foundation/records/forum';
import type { PagedResponse } from '@/foundation/records/paging';
import type { RecipeItem } from '@/foundation/records/recipes';
import type { CarouselRecord } from '@/foundation/records/shop';

import type { EventCarouselPayload } from './types';

/**
 * One action serves two carousels: the reducer picks the article or the shop one by the record's
 * field_type.
 */
export const getNormalHomeCarouselSuccess = createAction<CarouselRecord | undefined>(
  'GET_NORMAL_HOME_CAROUSEL_SUCCESS',
);
export const getRecipeHomeCarouselSuccess = createAction<RecipeItem[] | undefined>('GET_RECIPE_HOME_CAROUSEL_SUCCESS');
export const getEventHomeCarouselSuccess = createAction<EventCarouselPayload | undefined>(
  'GET_EVENT_HOME_CAROUSEL_SUCCESS',
);
export const getForumTopicHomeCarouselSuccess = createAction<PagedResponse<ForumTopic> | undefined>(
  'GET_FORUM_TOPIC_HOME_CAROUSEL_SUCCESS',
);
