/*
 * Draws the same cards in one of three layouts and chooses the list component to fit. The sideways
 * row goes through FlatListCustomIndicator and takes its height from its cards, while the grid and
 * the full-width cards go through List, which is told each row's height and fills the space left.
 * Both take their keys from keyOf and report a near end through onLoadMore. The list holds no data
 * of its own: the owner passes a longer `data` back in.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { DeviceHelper } from '@/foundation/helpers/DeviceHelper';
import type { ResourceType } from '@/foundation/records/content';
import { Fonts } from '@/foundation/theme/Fonts';

import { Text } from '../basics/Text';
import { FlatListCustomIndicator } from './FlatListCustomIndicator';
import { List } from './List';
import type { ListProps } from './List/types';
import { type Resource, ResourceCard } from './ResourceCard';

interface Props {
  data: readonly Resource[];
  type: ResourceType;
  title?: string;
  /** "grid" has two columns, "row" scrolls sideways, "more" shows one full-width card under the other. */
  layout?: 'grid' | 'row' | 'more';
  onLoadMore?: () => void;
  /**
   * Travels with footer, empty and onViewableItemsChanged through `around` to List; the row layout
   * does not pass them on.
   */
  header?: ReactElement | null;
  footer?: ReactElement | null;
  empty?: ReactElement | null;
  onViewableItemsChanged?: ListProps<Resource>['onViewableItemsChanged'];
}

/**
 * Also used as the grid card's style, so the height told to List and the height drawn stay equal.
 */
const GRID = { height: 240, margin: 8 };
// Not higher than a phone shows them, however wide the screen is.
const MORE = { aspectRatio: 375 / 299, maxHeight: 400 };

/**
 * Must agree with the styles below. A grid row is 240 + 2 * 8 = 256. A "more" card is 299 high at
 * width 375, but at width 800 the ratio would give 638, so it is held at 400.
 */
const ROW_HEIGHT = {
  grid: () => GRID.height + 2 * GRID.margin,
  more: (width: number) => Math.min(width / MORE.aspectRatio, MORE.maxHeight),
};

const keyOf = ({ entity_id }: Resource) => String(entity_id);

/** Recipes or articles as cards. The owner hands in more when the end comes near. */
export const RecipesList = ({ data, type, title, layout = 'grid', onLoadMore, ...around }: Props) => {
  // The function is new on each render, but styles[layout] is the same object, so the memoised
  // cards are not drawn again for it.
  const renderItem = ({ item }: { item: Resource }) => <ResourceCard item={item} type={type} style={styles[layout]} />;
  return (
    <View style={layout === 'row' ? null : styles.fill}>
      {title ? (
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
      ) : null}
      {layout === 'row' ? (
        <FlatListCustomIndicator
          data={data}
          renderItem={renderItem}
          keyExtractor={keyOf}
          onEndReached={onLoadMore}
          contentContainerStyle={styles.side}
        />
      ) : (
        <List
          {...around}
          data={data}
          renderItem={renderItem}
          keyExtractor={keyOf}
          numColumns={layout === 'grid' ? 2 : 1}
          rowHeight={ROW_HEIGHT[layout]}
          onEndReached={onLoadMore}
          contentContainerStyle={layout === 'grid' ? styles.side : undefined}
        />
      )}
    </View>
  );
};

/**
 * Worked out once, when the module loads. On a screen 390 wide a row card gets 390 / 2 - 24 = 171;
 * 240 is the widest.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  title: { paddingHorizontal: 16, paddingVertical: 12, fontFamily: Fonts.Urbanist_SemiBold, fontSize: 17 },
  side: { paddingHorizontal: 8 },
  grid: GRID,
  row: { width: Math.min(DeviceHelper.dimensions.width / 2 - 24, 240), height: 240, marginHorizontal: 8 },
  more: { ...MORE, width: '100%', borderRadius: 0 },
});
