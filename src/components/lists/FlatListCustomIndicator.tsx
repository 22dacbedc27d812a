/*
 * Joins a horizontal `List` to `useScrollIndicator`: the hook's listeners go to the list, and the
 * element it returns is drawn below. Both come after the caller's props, so they win over any of
 * the same name.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { List } from './List';
import type { ListProps } from './List/types';
import { useScrollIndicator } from './useScrollIndicator';

type Props<Item> = Omit<ListProps<Item>, 'horizontal' | 'numColumns' | 'onScroll' | 'onLayout'> & {
  containerStyle?: StyleProp<ViewStyle>;
};

/** A list that scrolls sideways, with the app's own indicator under it. */
export const FlatListCustomIndicator = <Item,>({ containerStyle, ...rest }: Props<Item>) => {
  const { listeners, indicator } = useScrollIndicator();
  return (
    <View style={containerStyle}>
      <List {...rest} {...listeners} horizontal />
      {indicator}
    </View>
  );
};
