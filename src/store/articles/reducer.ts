/*
 * Holds the sections of the articles tab and shapes server records into what cards and tiles read.
 * A full request first clears the sections except the categories and picks the survey; the success
 * actions then fill in one section each, in whatever order they arrive. Further pages are merged
 * into `moreArticles`, and a bookmark change is marked across the article lists.
 */
import { createReducer } from '@reduxjs/toolkit';

import { getMediaFile } from '@/foundation/helpers/media';
import { getNameUser } from '@/foundation/helpers/people';
import { processListData } from '@/foundation/helpers/lists';
import type {
  ArticleCategory,
  ArticleCategoryTerm,
  ArticleItem,
  CuratedArticleBanner,
  ListedArticle,
} from '@/foundation/records/articles';

import { resetAllCachingData } from '../app/actions';
import { markSaved } from '../savedMark';
import * as actions from './actions';
import type { ArticlesState } from './types';

/**
 * A section that is undefined has not been filled yet, whereas an empty array means an answer
 * without items.
 */
const initialState: ArticlesState = {
  articleList: {},
  heightCuratedBanner: 0,
  isNeedRefreshArticleList: false,
};

const RECOMMENDED = 6;

/** Adds the plain fields that cards read. A field that the server itself sends wins. */
const trendingArticle = (article: ArticleItem): ListedArticle => ({
  image: article.field_image?.absolute_url,
  author: getNameUser(article.uid?.user_idp_data),
  ...article,
});

/**
 * `trendingArticle` is spread last and itself ends with the article's own fields, so
 * `created_timestamp` counts only when the article has no `created` field.
 */
const listedArticle = (article: ArticleItem): ListedArticle => ({
  created: article.created_timestamp,
  ...trendingArticle(article),
});

/**
 * Only these three fields survive. The image is nested one level deeper because the banner type
 * expects it under `field_media_image`.
 */
const curatedBanner = ({ entity_id, title, field_image }: ArticleItem): CuratedArticleBanner => ({
  entity_id,
  title,
  field_ci_image_mobile: { field_media_image: field_image },
});

const categoryTile = ({
  entity_id,
  name,
  field_thumbnail,
  field_icon,
  field_short_description,
}: ArticleCategoryTerm): ArticleCategory => ({
  entity_id,
  title: name,
  image: getMediaFile(field_thumbnail),
  icon: getMediaFile(field_icon),
  field_short_description,
});

export const articlesReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.getFullArticlesRequest, (state, { payload, meta }) => {
      // `moreArticles` starts empty so that the first new page isn't joined to old ones. The lot
      // is at least 0 and below 1, so the index stays inside the list: with 4 polls and a lot of
      // 0.6, 2.4 is rounded down to 2 and the third poll is taken. Without polls the lookup finds
      // nothing and `survey` is undefined.
      state.articleList = {
        categories: state.articleList.categories,
        moreArticles: { dataList: [] },
        survey: payload[Math.floor(meta.lot * payload.length)]?.poll_detail_object,
      };
    })
    .addCase(actions.getArticlesCuratedSuccess, (state, { payload }) => {
      state.articleList.featured = (payload.data ?? []).map(curatedBanner);
      state.heightCuratedBanner = payload.minHeight;
    })
    .addCase(actions.getArticlesTrendingSuccess, (state, { payload }) => {
      state.articleList.trending = (payload ?? []).map(trendingArticle);
    })
    .addCase(actions.getArticlesCategoriesSuccess, (state, { payload }) => {
      // An empty answer is no reason to lose the tiles of the last run.
      if (Array.isArray(payload) && payload.length) state.articleList.categories = payload.map(categoryTile);
    })
    .addCase(actions.getArticlesRecommendListSuccess, (state, { payload }) => {
      state.articleList.recommends = (payload ?? []).slice(0, RECOMMENDED);
      state.isLoadingRecipes = false;
    })
    .addCase(actions.getArticlesMoreSuccess, ({ articleList }, { payload }) => {
      // The pager comes first in the returned pair. On the first page after a full request the
      // list held is empty.
      const [pager, dataList] = processListData(
        articleList.moreArticles?.dataList,
        payload.data?.map(listedArticle),
        payload.pager,
      );
      articleList.moreArticles = { dataList, pager };
    })
    .addCase(actions.getArticlesBannerSuccess, (state, { payload }) => {
      state.articleList.adBanner = payload;
    })
    .addCase(actions.bookmarkArticleChanged, ({ articleList }, { payload }) => {
      const { trending, featured, recommends, moreArticles } = articleList;
      // The same article can stand in several sections, so all four lists are handed over
      // together. Sections that aren't filled yet go in as undefined.
      markSaved([trending, featured, recommends, moreArticles?.dataList], payload);
    })
    .addCase(actions.changeArticleListNeedUpdate, (state, { payload }) => {
      state.isNeedRefreshArticleList = payload;
    })
    .addCase(resetAllCachingData, (state) => {
      // The categories outlive the reset, as they do a full request. The banner height and the
      // refresh flag lie outside `articleList` and stay as they are.
      state.articleList = { categories: state.articleList.categories };
    }),
);
