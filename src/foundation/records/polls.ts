import type { EntityId } from './paging';

export interface PollChoice {
  id: EntityId;
  name: string;
  /** The choice that a poll card shows as picked from the start. */
  selected?: boolean;
}

/** A poll as a discussion, an event or the list of open polls carries it. */
export interface TopicPoll {
  id: EntityId;
  question: string;
  choice: PollChoice[];
  /** 0 while the member has not voted, 1 after. */
  voted: number;
  poll_background_color?: string;
  poll_text_color?: string;
}

/** One entry of the list of open polls. */
export interface PollRecord {
  entity_id: EntityId;
  poll_detail_object: TopicPoll;
}
