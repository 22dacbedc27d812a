import type { EntityId } from './paging';
import type { UserIdpData } from './people';

/** A recipe tip, an article comment or a forum comment, or a reply to one. */
export interface ResourceComment {
  ex_entity_id: EntityId;
  comment_body: string;
  comment_reply_count?: { count?: number | string };
  comment_extra?: {
    like?: { count?: number | string; is_liked?: number | string };
    author?: UserIdpData;
    /** The parent comment; 0 for a comment on the item itself. */
    pid?: EntityId;
  };
  /** Forum comments only. */
  entity_flag_like?: { count?: number | string; flagged?: number | string; reply_count?: number | string };
  created_timestamp?: string;
  /** Shown before the server has confirmed it. */
  isTemporary?: boolean;
  replies?: ResourceComment[];
  expandReplies?: boolean;
}
