import { FlashList } from '@shopify/flash-list';

import { type ListProps, NEAR_END, VIEWABLE } from './types';

/** The one list of the app: it holds as many rows as the screen shows, however many there are. */
export const List = <Item,>({ ref, header, footer, empty, style, ...rest }: ListProps<Item>) => (
  <FlashList
    {...rest}
    ref={ref as never}
    ListHeaderComponent={header}
    ListFooterComponent={footer}
    ListEmptyComponent={empty}
    style={style as never}
    onEndReachedThreshold={NEAR_END}
    viewabilityConfig={VIEWABLE}
    showsHorizontalScrollIndicator={false}
    showsVerticalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
  />
);
