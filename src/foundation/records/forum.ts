import type { MediaRecord } from './media';
import type { EntityId } from './paging';
import type { UserIdpData } from './people';
import type { TopicPoll } from './polls';

// Marks hold the text "true" or "false"; counts come as numbers or as their digits.

export interface ForumTopic {
  entity_id: EntityId;
  title: string;
  body?: string;
  /** The moderation label of the member's own discussions. */
  state?: string;
  created_timestamp?: string;
  uid?: UserIdpData;
  field_n_f_files?: MediaRecord[];
  field_n_f_comment_count?: number | string;
  topic_like_count?: number | string;
  liked_topic?: string;
  saved_topic?: string;
  poll_detail_object?: TopicPoll;
  /** The group. This field and the ones below come with the detail only. */
  taxonomy_forums?: { entity_id: EntityId; name: string; group_join_count?: number | string };
  field_forum_tag?: { entity_id: EntityId; name: string }[];
  field_n_f_view_count?: number | string;
  field_n_f_share_count?: number | string;
  /** In the answer to a new discussion only. */
  response_pop_up_message?: { response_title?: string; response_content?: string };
}

export interface ForumGroup {
  entity_id: EntityId;
  name: string;
  description?: string;
  image?: string;
  field_t_f_thumbnail?: MediaRecord;
  group_join_count?: number | string;
  field_comment_summary?: { vote_count?: number | string };
  joined_group?: string;
}

export interface ForumMemberProfile {
  entity_id: EntityId;
  uid?: UserIdpData;
  field_u_forum_topic_count?: number | string;
  field_u_forum_comment_count?: number | string;
}

export interface ForumEvent {
  entity_id: EntityId;
  title: string;
  body?: string;
  created?: string;
  field_n_el_thumbnail?: { absolute_url?: string };
  field_n_el_start_time?: string;
  /** 1 while the event is live. */
  field_is_live?: number | string;
  field_n_el_event_type?: string;
  field_n_el_count?: number | string;
  /** The first one is the host shown. */
  field_host_user?: { user_idp_data?: UserIdpData[] };
  uid?: { field_last_name?: string; user_idp_id?: EntityId };
  /** The channel of the live video and the live chat. */
  field_channel_name?: string;
  field_rtc_token_publisher?: string;
  field_rtc_token_subscriber?: string;
  field_uid_event?: string;
  field_uid_event_subscriber_for_host?: string;
  /** When "true", viewers join with `field_uid_event_subscriber_for_host`. */
  admin_live?: string;
  is_remind_event?: string;
  like_event?: string;
  poll_detail_object?: TopicPoll;
  field_n_el_ingredients?: unknown[];
  field_n_el_sale_products?: unknown[];
}
