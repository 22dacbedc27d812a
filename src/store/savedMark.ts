import { sameId } from '@/foundation/helpers/lists';
import type { SavedMark } from '@/foundation/records/content';
import type { EntityId } from '@/foundation/records/paging';

import type { BookmarkChange } from './recipes/types';

interface SavedItem {
  entity_id: EntityId;
  content_saved?: SavedMark;
}

/** Writes the new mark on every held copy of the item. */
export const markSaved = (lists: (SavedItem[] | undefined)[], change?: BookmarkChange) => {
  if (!change?.changedItemId) return;
  for (const item of lists.flatMap((list) => list ?? [])) {
    if (sameId(item.entity_id, change.changedItemId))
      item.content_saved = { is_saved: change.isSaved ? 'True' : 'False' };
  }
};
