/*
 * Describes the state of the articles tab and the payloads of its actions. The state is a set of
 * optional sections beside a few display flags. Payloads of requests carry their callback with
 * them, and the shape of that callback decides whether a screen can hear why something failed.
 */
import type {
  ArticleCategory,
  ArticleDetail,
  ArticleItem,
  CuratedArticleBanner,
  ListedArticle,
} from '@/foundation/records/articles';
import type { ResourceComment } from '@/foundation/records/comments';
import type { AdBannerRecord } from '@/foundation/records/media';
import type { EntityId, ListPager, PagedResponse, PageInfo } from '@/foundation/records/paging';
import type { TopicPoll } from '@/foundation/records/polls';

import type { FlagCallback, RequestCallback, SplitCallbacks } from '../RequestCallback';

/** The sections of the articles tab. */
export interface ArticleList {
  categories?: ArticleCategory[];
  featured?: CuratedArticleBanner[];
  trending?: ListedArticle[];
  recommends?: ArticleItem[];
  /**
   * `pager` is missing between a full request and the first page that arrives after it.
   */
  moreArticles?: { dataList: ListedArticle[]; pager?: PageInfo };
  /** The open poll picked for this visit. */
  survey?: TopicPoll;
  adBanner?: AdBannerRecord;
}

export interface ArticlesState {
  articleList: ArticleList;
  heightCuratedBanner: number;
  isNeedRefreshArticleList: boolean;
  isLoadingRecipes?: boolean;
}

/**
 * `minHeight` ends up in the state as `heightCuratedBanner`.
 */
export interface CuratedPayload {
  data: ArticleItem[];
  minHeight: number;
}

export interface ArticlePagePayload {
  data: ArticleItem[];
  /**
   * This is the server's pager, possibly incomplete. The state keeps a `PageInfo` instead, which
   * `processListData` returns when the page is merged.
   */
  pager?: Partial<ListPager>;
}

export interface ArticleSearchPayload {
  items_per_page: number;
  page: number;
  type: 'article';
  word?: string;
  callback?: RequestCallback<ArticleItem[]>;
}

export interface SurveyPayload {
  id: EntityId;
  /** The chosen answer. */
  child: EntityId;
  callback: FlagCallback;
}

export interface ArticleDetailPayload {
  articleId: EntityId;
  isMyUploadedResource?: boolean;
  /**
   * Both arguments may be missing, and there is no place for a reason.
   */
  callback: (detail?: ArticleDetail, adBanners?: AdBannerRecord[]) => void;
}

/**
 * Shared by the two comment payloads below, which differ only in what their callback receives.
 */
interface CommentQuery {
  id: EntityId;
  page: number;
  items_per_page: number;
}

export interface ArticleCommentsPayload extends CommentQuery {
  callback: RequestCallback<PagedResponse<ResourceComment>>;
}

export interface CommentRepliesPayload extends CommentQuery {
  callback: (replies: ResourceComment[]) => void;
}

/** Answers with whether the item is saved now. */
export interface ArticleBookmarkPayload extends SplitCallbacks<boolean> {
  articleItemId: EntityId;
}
