import { ModerationState } from '../constants/ModerationState';
import { I18n } from '../texts/I18n';

/** One entry of a sort or filter picker. */
export interface SortOption {
  /** The label, or the text key of it. */
  name: string;
  /** What the server is asked for. */
  value: string;
  /** The direction of prices. */
  order?: 'ASC' | 'DESC';
  /** The direction of titles. */
  key?: 'ASC' | 'DESC';
  /** Picked from the start. */
  selected?: boolean;
}

const options = (...entries: SortOption[]): readonly SortOption[] => entries;

/** Options whose names are text keys. Their text form is what a person reads. */
const lookedUp = (...entries: SortOption[]): readonly SortOption[] =>
  entries.map((entry) => ({ ...entry, toString: () => I18n.t(entry.name) }));

export const DataDefault = {
  /** The first entry is for search results only. */
  sortsProduct: options(
    { name: 'Relevance', value: 'sort_relevance' },
    { name: 'Best-seller', value: 'best_seller' },
    { name: 'Price: Low to High', value: 'sort_currency_price', order: 'ASC' },
    { name: 'Price: High to low', value: 'sort_currency_price', order: 'DESC' },
  ),

  /** A new list for each screen, which marks in it what is picked. */
  dataSortRecipe: (): SortOption[] => [
    { name: 'A-Z', value: 'title', key: 'ASC', selected: true },
    { name: 'Z-A', value: 'title', key: 'DESC' },
    { name: 'Highest Rating', value: 'vote_average' },
    { name: 'Most Reviews', value: 'vote_count' },
    { name: 'Has video/photo', value: 'has_video_photo' },
    { name: 'Prep + Cook time', value: 'combined_time' },
  ],

  sortsTopic: lookedUp({ name: 'Most_Recent', value: 'most_recent' }, { name: 'Popular', value: 'popular' }),

  sortsUploadedTopic: lookedUp(
    { name: 'All', value: 'all' },
    { name: 'Approved', value: ModerationState.Approved },
    { name: 'Pending', value: ModerationState.Pending },
    { name: 'Denied', value: ModerationState.Denied },
  ),

  sortMySavedResourcesType: lookedUp(
    { name: 'Most_Recent', value: 'created' },
    { name: 'Most_Popular', value: 'vote_average' },
    { name: 'Most_Relevant', value: 'relevant' },
  ),

  sortSearchEventType: lookedUp(
    { name: 'Most_Relevant', value: 'search_api_relevance' },
    { name: 'Most_Recent', value: 'most_recent' },
    { name: 'Most_Popular', value: 'entity_popular_event' },
  ),

  filterMyUploadedResourceType: lookedUp(
    { name: 'All', value: '' },
    { name: 'Approved', value: ModerationState.Approved },
    { name: 'Denied', value: ModerationState.Denied },
    { name: 'Pending', value: ModerationState.Pending },
  ),
};
