/*
 * Draws the share icon and hands the item and its type to `useShareResource` on a tap. The promise
 * is dropped on purpose with `void`, as nothing on the button depends on how the sharing ends.
 */
import { AppConstants } from '@/foundation/constants/AppConstants';
import type { ContentItem, ResourceType } from '@/foundation/records/content';
import { ImageSvgs } from '@/foundation/theme/ImageSvgs';

import { Pressable } from '../basics/Pressable';
import { useShareResource } from './useShareResource';

interface Props {
  item: Pick<ContentItem, 'entity_id' | 'title'>;
  type: ResourceType;
}

export const ShareButton = ({ item, type }: Props) => {
  const shareResource = useShareResource();
  return (
    <Pressable
      aria-label="Share"
      hitSlop={AppConstants.hitSlopCloseButton}
      onPress={() => void shareResource(item, type)}
    >
      <ImageSvgs.ShareWhite />
    </Pressable>
  );
};
