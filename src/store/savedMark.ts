import { sameId } from '@/foundation/helpers/lists';
import type { SavedMark } from '@/foundation/records/content';
import type { EntityId } from '@/foundation/records/paging';

import type { BookmarkChange } from './recipes/types';

export interface SavedItem {
  entity_id: EntityId;
  content_saved?: SavedMark;
}

/** The mark as the server writes it. */
export const savedAs = (isSaved?: boolean): SavedMark => ({ is_saved: isSaved ? 'True' : 'False' });

/** Writes the new mark on every held copy of the item. */
export const markSaved = (lists: (SavedItem[] | undefined)[], change?: BookmarkChange) => {
  if (!change?.changedItemId) return;
  for (const item of lists.flatMap((list) => list ?? [])) {
    if (sameId(item.entity_id, change.changedItemId)) item.content_saved = savedAs(change.isSaved);
  }
};
