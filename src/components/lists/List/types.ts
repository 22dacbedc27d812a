import type { ReactElement, Ref } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, StyleProp, ViewStyle, ViewToken } from 'react-native';

export interface ListHandle {
  scrollToOffset: (where: { offset: number; animated?: boolean }) => void;
}

export interface ListProps<Item> {
  ref?: Ref<ListHandle>;
  data: readonly Item[];
  /** Draws one item. Give it a memoised component, so that only rows whose item has changed are drawn again. */
  renderItem: (row: { item: Item; index: number }) => ReactElement | null;
  keyExtractor: (item: Item, index: number) => string;
  numColumns?: number;
  /** Where all rows are equally high: their height in a list of this width. A browser needs it to keep its place. */
  rowHeight?: (width: number) => number;
  horizontal?: boolean;
  header?: ReactElement | null;
  footer?: ReactElement | null;
  /** Stands in the place of the items when there are none. */
  empty?: ReactElement | null;
  contentContainerStyle?: ViewStyle;
  style?: StyleProp<ViewStyle>;
  /** Called when less than one and a half visible lengths are left. */
  onEndReached?: () => void;
  onScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  onLayout?: (event: { nativeEvent: { layout: { width: number; height: number } } }) => void;
  onContentSizeChange?: (width: number, height: number) => void;
  /** Told whenever an item comes into view or leaves it, with nine tenths of it as the measure. */
  onViewableItemsChanged?: (change: { viewableItems: ViewToken<Item>[] }) => void;
}

export const NEAR_END = 1.5;
export const VIEWABLE = { itemVisiblePercentThreshold: 90 };
