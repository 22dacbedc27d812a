import { useState } from 'react';
import { FlatList, type LayoutChangeEvent, View } from 'react-native';

import { type ListProps, NEAR_END, VIEWABLE } from './types';
import { useNearEnd } from './useNearEnd';

/** The list of the phone loses its place in a browser when its screen is covered and shown again. */
export const List = <Item,>({
  ref,
  header,
  footer,
  empty,
  numColumns = 1,
  rowHeight,
  renderItem,
  ...rest
}: ListProps<Item>) => {
  const [above, setAbove] = useState({ width: 0, height: 0 });
  // A covered list has no size; it keeps the one it had.
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => layout.width > 0 && setAbove(layout);
  const length = above.width && rowHeight?.(above.width);
  const nearEnd = useNearEnd(rest.data.length, rest);
  return (
    <FlatList
      // A list can't change its columns.
      key={numColumns}
      {...rest}
      {...(rowHeight && { ...nearEnd, onEndReached: undefined })}
      ref={ref as never}
      numColumns={numColumns}
      renderItem={(row) =>
        numColumns > 1 ? <View style={{ width: `${100 / numColumns}%` }}>{renderItem(row)}</View> : renderItem(row)
      }
      // Left to itself the list forgets the header when it guesses where a row lies that it hasn't drawn yet.
      getItemLayout={length ? (_, index) => ({ index, length, offset: above.height + length * index }) : undefined}
      ListHeaderComponent={rowHeight ? <View onLayout={measure}>{header}</View> : header}
      ListFooterComponent={footer}
      ListEmptyComponent={empty}
      initialNumToRender={6}
      // Row by row, so that no frame waits for many.
      maxToRenderPerBatch={1}
      windowSize={5}
      updateCellsBatchingPeriod={16}
      onEndReachedThreshold={NEAR_END}
      viewabilityConfig={VIEWABLE}
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
    />
  );
};
