import type { ForumEvent, ForumGroup, ForumMemberProfile, ForumTopic } from '@/foundation/records/forum';
import type { EntityId } from '@/foundation/records/paging';

import type { FlagCallback, SplitCallbacks } from '../RequestCallback';

export interface ForumState {
  trendingGroupList: ForumGroup[];
  myGroupList: ForumGroup[];
  groupList: ForumGroup[];
  userActiveList: ForumMemberProfile[];
  topicList: ForumTopic[];
  /** The first page of the last sorted load. */
  topTopicList: ForumTopic[];
  /** All discussions on the server. */
  totalTopicList?: number;
  eventLivelist: ForumEvent[];
  eventUpcommingList: ForumEvent[];
  /** The event that changed last: screens that show it take it over. */
  itemNeedUpdate?: ForumEvent;
  topicItemNeedUpdate?: ForumTopic;
}

/** Options of a list request: `params` becomes the query. */
export interface ForumListOptions extends SplitCallbacks<boolean> {
  params?: { sort_by?: string; sort_order?: string; page?: number; items_per_page?: number };
}

/** A flag on a discussion, group or person; answers with true. */
export interface ForumFlagPayload extends SplitCallbacks<boolean> {
  entity_id: EntityId;
}

export interface ReportTopicPayload extends ForumFlagPayload {
  field_flag_report_reason: EntityId;
}

export interface ChangedItem {
  changedItemId: EntityId;
}

/** What the sheet after a new discussion shows. */
export interface CreatedTopic {
  entity_id: EntityId;
  title: string;
  responsePopupTitle?: string;
  responsePopupContent?: string;
}

export interface NewTopicPayload {
  subject: string;
  group: EntityId;
  /** HTML. */
  description: string;
  files: EntityId[];
  tags: EntityId[];
  onSuccess?: (topic: CreatedTopic) => void;
  /** Gets the whole failure. */
  onError?: (error: unknown) => void;
}

export interface VotePayload extends SplitCallbacks<boolean> {
  id: EntityId;
  /** The chosen answer. */
  child: EntityId;
}

export interface CompetitionPollPayload {
  id: EntityId;
  callback: FlagCallback;
  [answer: string]: unknown;
}
