import type { MediaRecord } from './media';
import type { EntityId } from './paging';

/** A folder of saved recipes or articles. */
export interface FolderRecord {
  collection_id: EntityId;
  collection_name: string;
  count: number;
  thumbnail?: string;
  /** When the list was asked for one item: "True" when that item lies in this folder. */
  is_flagged?: string;
}

/** A recipe or article that the member uploaded. */
export interface UploadedResourceItem {
  entity_id: EntityId;
  title: string;
  created_timestamp?: string;
  entity_moderation_state?: string;
  /** Recipes. */
  field_thumbnail?: MediaRecord;
  /** Articles. */
  field_image?: MediaRecord;
}
