import type { ReportOption, ResourceType, ReviewRecord } from '@/foundation/records/content';
import type { ResourceComment } from '@/foundation/records/comments';
import type { AdBannerRecord } from '@/foundation/records/media';
import type {
  EntityId,
  ListPager,
  PagedListState,
  PagedResponse,
  PageInfo,
  SliceError,
} from '@/foundation/records/paging';
import type {
  ListedRecipe,
  RecipeCategory,
  RecipeDetail,
  RecipeFilterGroup,
  RecipeIngredientEntry,
  RecipeItem,
} from '@/foundation/records/recipes';
import type { ProductVariant } from '@/foundation/records/shop';

import type { FlagCallback, RequestCallback, SplitCallbacks } from '../RequestCallback';

/** The sections of the recipes tab. */
export interface RecipesList {
  moreRecipes: RecipeItem[];
  topBanners?: RecipeItem[];
  categories?: RecipeCategory[];
  adBanners?: AdBannerRecord[];
  recommends?: RecipeItem[];
  featured?: ListedRecipe[];
  communityRecipes?: RecipeItem[];
  featuredCommunityRecipes?: RecipeItem[];
}

/** The endless list at the foot of the recipes tab. */
export interface MoreRecipes {
  data?: ListedRecipe[];
  /** The page merged last; -1 before the first. */
  currentPage: number;
  needLoadMore: boolean;
}

export type ReviewList = PagedListState & { lstReview: ReviewRecord[] };

export interface RecipesState {
  recipesList: RecipesList;
  recipesMore: MoreRecipes;
  homepageBanner: unknown[];
  /** The recipe or article history, whichever was asked for last. */
  historiesRecipesSearch: string[] | null;
  recipesSearch: RecipeItem[] | null;
  dataFilterRecipe: RecipeFilterGroup[];
  produtAddedToCart: ProductVariant[];
  keywordSearch: string;
  loadingRecipesAll: boolean;
  /** Filter group to query parameter. */
  dataFilterMapKey?: Record<string, string>;
  recipeReview: ReviewList;
  isLoadingRecipes: boolean;
  isNeedRefreshRecipeList: boolean;
  error?: SliceError;
}

export interface LandingPayload {
  /** Tells whether every section has come, and else why not. */
  callback?: FlagCallback;
}

export interface RecipeDetailPayload {
  recipeId: EntityId;
  isMyUploadedResource?: boolean;
  callback: (
    detail?: RecipeDetail | null,
    adBanners?: AdBannerRecord[],
    related?: RecipeItem[],
    message?: string,
  ) => void;
}

export interface HistoryPayload {
  isArticles?: boolean;
}

export interface KeywordPayload extends HistoryPayload {
  data: string;
}

/** Every field but the callback goes into the query. */
export interface ResourceSearchParams {
  type?: ResourceType;
  page?: number;
  items_per_page?: number;
  word?: string;
  sort_by?: string;
  sort_order?: string;
  callback?: RequestCallback<ListedRecipe[]>;
  [filter: string]: unknown;
}

export interface RecipePagePayload {
  data: RecipeItem[];
  pager?: Partial<ListPager>;
}

export interface MoreRecipesPayload {
  page?: number;
  /** Gets the number of recipes that came. */
  callback?: RequestCallback<number>;
}

export interface AdBannerPayload {
  type: string;
  callback: RequestCallback<AdBannerRecord[]>;
}

export interface RelatedRecipesPayload {
  recipe_id: EntityId;
  callback: RequestCallback<RecipeItem[]>;
}

export interface FilterDataPayload {
  data: RecipeFilterGroup[];
  map_key?: Record<string, string>;
}

export interface ReportOptionsPayload {
  callback: RequestCallback<ReportOption[]>;
}

export interface RecipeMarkPayload {
  recipe: RecipeItem;
  /** "cooked" marks the recipe as cooked, anything else saves it. */
  type?: string;
  callback: RequestCallback<RecipeItem>;
}

export interface TipsPayload {
  recipe_id: EntityId;
  page: number;
  items_per_page: number;
  callback: RequestCallback<PagedResponse<ResourceComment>>;
}

export interface TipRepliesPayload {
  id: EntityId;
  callback: RequestCallback<ResourceComment[]>;
  [query: string]: unknown;
}

export interface ReviewQuery {
  entity_id: EntityId;
  items_per_page: number;
  page: number;
  [starFilter: string]: unknown;
}

export interface ReviewsPayload extends ReviewQuery {
  callback: RequestCallback<ReviewRecord[]>;
}

export interface ServesPayload {
  recipe_id: EntityId;
  number_of_serving: number;
  callback: RequestCallback<Record<string, RecipeIngredientEntry[]>>;
}

/** Answers with whether the item is saved now. */
export interface RecipeBookmarkPayload extends SplitCallbacks<boolean> {
  recipeItemId: EntityId;
}

export interface BookmarkChange {
  changedItemId?: EntityId;
  isSaved?: boolean;
}

export type ReviewPage = Partial<PageInfo> & { lstReview?: ReviewRecord[] };

/** What the write-review dialog gives back. */
export interface ReviewSubmission {
  content: string;
  recipe_id: EntityId;
  vote: number;
  /** The ids of the uploaded files. */
  images: EntityId[];
}

export interface NewReviewPayload {
  data: ReviewSubmission;
  onSucceeded?: () => void;
}

export interface ReportPayload {
  /** "comment" for a comment, anything else for a review. */
  type: string;
  entity_id: EntityId;
  field_flag_report_reason: EntityId;
}

export interface LikePayload extends SplitCallbacks<boolean> {
  entity_id: EntityId;
}
