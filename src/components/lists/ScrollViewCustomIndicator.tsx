/*
 * Joins a sideways ScrollView to the indicator of useScrollIndicator, which learns position and
 * widths through the listeners.
 */
import type { PropsWithChildren } from 'react';
import { ScrollView, type ScrollViewProps, type StyleProp, View, type ViewStyle } from 'react-native';

import { useScrollIndicator } from './useScrollIndicator';

type Props = PropsWithChildren<ScrollViewProps & { containerStyle?: StyleProp<ViewStyle> }>;

/** A view that scrolls sideways, with the app's own indicator under it. */
export const ScrollViewCustomIndicator = ({ containerStyle, ...rest }: Props) => {
  // The listeners are spread after `rest`, so they replace an owner's onScroll, onLayout and
  // onContentSizeChange.
  const { listeners, indicator } = useScrollIndicator();
  return (
    <View style={containerStyle}>
      <ScrollView {...rest} {...listeners} horizontal scrollEventThrottle={16} showsHorizontalScrollIndicator={false} />
      {indicator}
    </View>
  );
};
