import type { MediaRecord } from './media';
import type { EntityId } from './paging';
import type { AuthorRecord } from './people';

export type ResourceType = 'recipe' | 'article';

/** The server's text mark: only "True" means saved. */
export interface SavedMark {
  is_saved?: string;
}

/** What recipes and articles have in common in lists. */
export interface ContentItem {
  entity_id: EntityId;
  title: string;
  uid?: AuthorRecord;
  created_timestamp?: string;
  content_saved?: SavedMark;
}

/** The counters of a content page; numbers or digits. */
export interface ContentCounting {
  number_of_like?: number | string;
  number_of_share?: number | string;
  number_of_view?: number | string;
  number_of_review?: number | string;
  number_of_reviewer?: number | string;
}

/** A rating with review of a recipe or a product. */
export interface ReviewRecord {
  ex_entity_id: EntityId;
  field_body?: string;
  field_files?: MediaRecord[];
  /** 0 to 5 stars; a value above 5 counts to 100. */
  field_five_start_rating?: {
    vote_average?: number | string;
    vote_count?: number | string;
    vote_sum?: number | string;
  };
  entity_flag_like?: { count?: number | string; flagged?: number | string };
  user_id?: AuthorRecord;
  created_timestamp?: string;
  /** Shown before the server has confirmed it. */
  isTemporary?: boolean;
}

/** One reason of the report dialog. */
export interface ReportOption {
  tid: EntityId;
  name: string;
}

/** One term of a vocabulary, as the content service sends it. */
export interface VocabularyTerm {
  entity_id: EntityId;
  name: string;
  description?: string;
  field_icon?: MediaRecord;
  [other: string]: unknown;
}
