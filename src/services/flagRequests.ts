import type { EntityId } from '@/foundation/records/paging';

import { toDone } from './answers';
import { ApiEndPoint } from './ApiEndPoint';
import { CmsApi, EcomApi, ForumApi } from './clients';

/** Every mark that a member sets on something: whose service keeps it, and on what kind of thing it is set. */
const FLAGS = {
  content_save: [CmsApi, 'node'],
  recipe_cooked: [CmsApi, 'node'],
  /** A recipe or an article. */
  content_like: [CmsApi, 'node'],
  /** The member shared, reviewed or commented on it. */
  social_interaction: [CmsApi, 'node'],
  /** A review, or a comment of a discussion. */
  like_review: [CmsApi, 'rating_review'],
  report_review: [CmsApi, 'rating_review'],
  like_comment: [CmsApi, 'comment'],
  report_comment: [CmsApi, 'comment'],
  favorite_product: [EcomApi, 'commerce_product'],
  follow_store: [EcomApi, 'commerce_store'],
  follow_user: [ForumApi, 'user'],
  block_user: [ForumApi, 'user'],
  join_group: [ForumApi, 'taxonomy_term'],
  save_topic: [ForumApi, 'node'],
  like_topic: [ForumApi, 'node'],
  report_topic: [ForumApi, 'node'],
  like_event: [ForumApi, 'node'],
  remind_event: [ForumApi, 'node'],
  join_event: [ForumApi, 'node'],
} as const;

export type FlagId = keyof typeof FLAGS;

interface FlagDetails {
  /** The folders of a saved item; 1 for a bookmark in a list. */
  collection_id?: readonly EntityId[] | 1;
  /** Why it is reported. */
  field_flag_report_reason?: EntityId;
}

const changeBy =
  (path: string) =>
  (flag: FlagId, id: EntityId, details: FlagDetails = {}): Promise<void> => {
    const [client, entity_type] = FLAGS[flag];
    return client.post(path, { flag_id: flag, entity_type, entity_id: Number(id), ...details }).then(toDone);
  };

/** `setFlag('join_group', 12)`. A reported thing can't be taken back; everything else is cleared by `clearFlag`. */
export const setFlag = changeBy(ApiEndPoint.letsFlag);
export const clearFlag = changeBy(ApiEndPoint.letsUnFlag);
