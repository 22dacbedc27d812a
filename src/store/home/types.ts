/*
 * Describes the home slice and the payload that fills its event carousels. A carousel stays
 * undefined until its first answer arrives, so readers must allow for that.
 */
import type { ForumEvent, ForumTopic } from '@/foundation/records/forum';
import type { RecipeItem } from '@/foundation/records/recipes';
import type { CarouselRecord } from '@/foundation/records/shop';

/** What the home screen last showed. */
export interface HomepageCarousel {
  articleCarousel?: CarouselRecord;
  shopCarousel?: CarouselRecord;
  recipeHomeCarousel?: RecipeItem[];
  eventUpcomingCarousel?: ForumEvent[];
  eventLiveCarousel?: ForumEvent[];
  forumTopicCarousel?: ForumTopic[];
}

export interface HomeState {
  homepageCarousel: HomepageCarousel;
}

export interface EventCarouselPayload {
  /**
   * Decides the target: 'up_coming' fills eventUpcomingCarousel, 'live_now' fills
   * eventLiveCarousel.
   */
  type: 'up_coming' | 'live_now';
  data?: ForumEvent[];
}
