/*
 * Draws a bookmark that is filled or stroked by the item's content_saved and acts on a tap. It
 * keeps no state of its own: the mark changes when the parent passes an item with another
 * content_saved.
 */
import { AppConstants } from '@/foundation/constants/AppConstants';
import { isBookmarked } from '@/foundation/helpers/marks';
import type { ContentItem, ResourceType } from '@/foundation/records/content';
import { ImageSvgs } from '@/foundation/theme/ImageSvgs';

import { Pressable } from '../basics/Pressable';
import { useSaveToggle } from './useSaveToggle';

interface Props {
  item: Pick<ContentItem, 'entity_id' | 'content_saved'>;
  type: ResourceType;
  /** Takes the place of saving into folders. */
  onTapped?: () => void;
}

/** The save mark of a recipe or article over its picture. */
export const SaveButton = ({ item, type, onTapped }: Props) => {
  // Called even when onTapped is given, because hooks must run on each render; the function it
  // returns then stays unused.
  const toggleSaved = useSaveToggle();
  const isSaved = isBookmarked(item.content_saved);
  return (
    <Pressable
      role="checkbox"
      aria-label="Save"
      aria-checked={isSaved}
      hitSlop={AppConstants.hitSlopCloseButton}
      onPress={onTapped ?? (() => toggleSaved(item, type))}
    >
      {isSaved ? <ImageSvgs.IconBookmarkFillGreen /> : <ImageSvgs.IconBookmarkStroke />}
    </Pressable>
  );
};
