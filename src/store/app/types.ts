import type { CountryRecord } from '@/foundation/data/CountryRecord';
import type { RedirectData } from '@/foundation/data/RedirectData';
import type { ApiError } from '@/foundation/records/api';
import type { AppVersionRecord } from '@/foundation/records/AppVersionRecord';
import type { ResourceComment } from '@/foundation/records/comments';
import type { VocabularyTerm } from '@/foundation/records/content';
import type { EntityId } from '@/foundation/records/paging';
import type { PollRecord } from '@/foundation/records/polls';
import type { PopupContentRecord } from '@/foundation/records/popups';

import type { FlagCallback } from '../RequestCallback';

export interface MainMenuItem {
  id: string;
  uuid: string;
  revision_id: string;
  revision_created: string;
  changed: string;
  title: string;
  /** The name of the tab that the entry opens. */
  field_field_screen_schema: string;
  /** The key of the entry's picture. */
  field_icon_code: string;
  [other: string]: string | null;
}

/** A screen location whose popup was fetched, with the popup when there was one. */
export interface DisplayedPopupRecord {
  key: string;
  popupContent?: PopupContentRecord;
}

export interface AppState {
  mainMenu: MainMenuItem[];
  isAppReady: boolean;
  collectionRegister: Record<string, VocabularyTerm[]>;
  historiesSearch: string[] | null;
  countries: CountryRecord[];
  countryDefault: CountryRecord | null;
  pollData: PollRecord[];
  mainTabSafeBottomSpace: number;
  appVersion: AppVersionRecord[] | null;
  afterAuthRedirectData?: RedirectData;
  needAlertSetupBiometric: boolean;
  gaUserNeedUpdateInfo?: boolean;
  isFirstTimeOpenApp: boolean;
  hasLoggedIn: boolean;
  displayedPopupContent: DisplayedPopupRecord[];
}

export interface TrackingPayload {
  /** The kind of content: "recipe" or "article". */
  type: string;
  action: string;
  id: EntityId;
  callback?: FlagCallback;
}

/** A comment on a recipe or an article, in the fields of the content service. */
export interface NewCommentPayload {
  entity_id: [{ target_id: EntityId }];
  comment_type?: [{ target_id: string }];
  comment_body: [{ value: string; format: string }];
  /** The parent comment; 0 for a comment on the item itself. */
  pid?: [EntityId];
  callback: (done: boolean, comment?: ResourceComment) => void;
}

export interface NewForumCommentPayload {
  forum_topic_id: EntityId;
  forum_id?: EntityId;
  content: string;
  parent_id: EntityId;
  files: EntityId[];
  /** Gets the comment as the forum keeps it. */
  callback: (done: boolean, comment?: unknown, error?: ApiError) => void;
}

interface CommentTarget {
  /** "forum" for a comment on a discussion. */
  type?: string;
  ex_entity_id: EntityId;
}

export interface LikeCommentPayload extends ResourceComment {
  type?: string;
  callback: (done: boolean, nothing?: undefined, error?: ApiError) => void;
}

export interface EditCommentPayload extends CommentTarget {
  comment_type?: [{ target_id: string }];
  comment_body: [{ value: string; format: string }];
  callback: FlagCallback;
}

export interface DeleteCommentPayload extends CommentTarget {
  callback: FlagCallback;
}

export interface SearchSuggestion {
  title: string;
  /** The typed word. */
  value: string;
  key: string;
  totalResult: number;
}

export interface SuggestionPayload {
  word: string;
  callback: (suggestions: SearchSuggestion[]) => void;
}
