/*
 * Lays a recipe or article out in layers: picture, play sign for an item with a video, shaded text
 * at the foot, and the share and save buttons on top. A tap on the card goes to onItemTapped,
 * which is openResource unless the owner gives another. The buttons are siblings of the big
 * Pressable and come after it, so they lie above it and take their own taps.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { getMediaFile } from '@/foundation/helpers/media';
import type { ArticleItem } from '@/foundation/records/articles';
import type { ResourceType } from '@/foundation/records/content';
import type { RecipeItem } from '@/foundation/records/recipes';
import { Colors } from '@/foundation/theme/Colors';
import { ImageSvgs } from '@/foundation/theme/ImageSvgs';

import { NetWorkImage } from '../basics/NetWorkImage';
import { Pressable } from '../basics/Pressable';
import { shade } from '../basics/shade';
import { ShareButton } from '../buttons/ShareButton';
import { SaveButton } from '../saving/SaveButton';
import { openResource } from './openResource';
import { ResourceInfo } from './ResourceInfo';

/**
 * Has the fields of both kinds, so the type alone does not tell a recipe from an article; that is
 * why `type` goes along with the item everywhere.
 */
export type Resource = RecipeItem & ArticleItem;

/**
 * memo compares these props one by one by identity. A handler written inline by the owner is new
 * each time and makes the card draw again, and an item changed in place goes unnoticed.
 */
interface Props {
  item: Resource;
  type: ResourceType;
  /** Its page opens unless the owner has something else in mind. */
  onItemTapped?: (item: Resource, type: ResourceType) => void;
  /** Takes the place of saving into folders. */
  onBookMarkTapped?: (item: Resource) => void;
  /**
   * When this and hasShare are both false, the text also gets back the width kept free for the
   * buttons.
   */
  hasBookmark?: boolean;
  hasShare?: boolean;
  /** Its size. Give the same object each time, or the card is drawn anew with its list. */
  style?: StyleProp<ViewStyle>;
}

/** A recipe or article over its picture. It is drawn again when its item changes, not when its list does. */
export const ResourceCard = memo(function ResourceCard({
  item,
  type,
  onItemTapped = openResource,
  onBookMarkTapped,
  hasBookmark = true,
  hasShare = true,
  style,
}: Props) {
  // The thumbnail comes first. The larger field is used only when the first call gives null or
  // undefined, not for an empty string.
  const picture = getMediaFile(item.field_thumbnail) ?? getMediaFile(item.field_image);
  return (
    <View role="group" aria-label={item.title} style={[styles.card, style]}>
      <Pressable activeOpacity={0.9} onPress={() => onItemTapped(item, type)} style={StyleSheet.absoluteFill}>
        <NetWorkImage source={{ uri: picture }} contentFit="cover" style={StyleSheet.absoluteFill} />
        {item.field_re_video ? (
          <View style={styles.play}>
            <ImageSvgs.IconPlay width={43} height={43} />
          </View>
        ) : null}
        <View style={[styles.info, hasBookmark || hasShare ? styles.besideActions : null]}>
          <ResourceInfo item={item} type={type} />
        </View>
      </Pressable>
      <View style={styles.actions}>
        {hasShare ? <ShareButton item={item} type={type} /> : null}
        {hasBookmark ? (
          <SaveButton item={item} type={type} onTapped={onBookMarkTapped && (() => onBookMarkTapped(item))} />
        ) : null}
      </View>
    </View>
  );
});

/**
 * besideActions overrides the right side of the padding of 10, so the text ends 42 from the edge
 * and stays clear of the buttons. The play sign's area stops 60 above the bottom, which lifts the
 * sign 30 above the middle of the card.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 5, overflow: 'hidden', backgroundColor: Colors.grey12 },
  play: { ...StyleSheet.absoluteFill, bottom: 60, alignItems: 'center', justifyContent: 'center' },
  info: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    minHeight: '60%',
    flexDirection: 'row',
    alignItems: 'flex-end',
    padding: 10,
    paddingTop: 40,
    ...shade(0.85),
  },
  besideActions: { paddingRight: 42 },
  actions: { position: 'absolute', right: 10, bottom: 10, gap: 15 },
});
