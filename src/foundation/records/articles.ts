import type { ContentCounting, ContentItem, SavedMark } from './content';
import type { MediaRecord } from './media';
import type { EntityId } from './paging';

export interface ArticleItem extends ContentItem {
  field_image?: MediaRecord;
  field_short_description?: string;
  field_article_category?: { entity_id?: EntityId; name?: string }[];
  field_tags?: { entity_id?: EntityId; name?: string }[];
}

/** An article with the plain fields that cards read. */
export interface ListedArticle extends ArticleItem {
  image?: string;
  author?: string;
  created?: string;
}

export interface ArticleDetail extends ArticleItem {
  body?: string;
  counting?: ContentCounting;
  content_liked?: { is_liked?: number | string };
}

/** An article category as the server sends it. */
export interface ArticleCategoryTerm {
  entity_id: EntityId;
  name: string;
  field_thumbnail?: MediaRecord;
  field_icon?: MediaRecord;
  field_short_description?: string;
}

/** An article category as tiles show it. */
export interface ArticleCategory {
  entity_id: EntityId;
  title: string;
  image?: string;
  icon?: string;
  field_short_description?: string;
}

/** A curated article in the shape of a carousel item. */
export interface CuratedArticleBanner {
  entity_id: EntityId;
  title: string;
  field_ci_image_mobile: { field_media_image?: MediaRecord };
  content_saved?: SavedMark;
}
