import { FlatList, View } from 'react-native';

import { type ListProps, NEAR_END, VIEWABLE } from './types';

/** The list of the phone loses its place in a browser when its screen is covered and shown again. */
export const List = <Item,>({ ref, header, footer, empty, numColumns = 1, renderItem, ...rest }: ListProps<Item>) => (
  <FlatList
    // A list can't change its columns.
    key={numColumns}
    {...rest}
    ref={ref as never}
    numColumns={numColumns}
    renderItem={(row) =>
      numColumns > 1 ? <View style={{ width: `${100 / numColumns}%` }}>{renderItem(row)}</View> : renderItem(row)
    }
    ListHeaderComponent={header}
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
