import type { MediaRecord } from './media';
import type { EntityId } from './paging';

/** A person as content and forum records embed them. */
export interface UserIdpData {
  entity_id: EntityId;
  field_u_alias?: string;
  field_first_name?: string;
  field_last_name?: string;
  email?: string;
  uid?: string;
  field_cooking_level?: EntityId;
  user_picture?: MediaRecord;
  field_media_image?: MediaRecord;
  user_loyalty?: { TierCode?: string };
}

/** How content records hold their author. */
export interface AuthorRecord {
  user_idp_data?: UserIdpData;
}
