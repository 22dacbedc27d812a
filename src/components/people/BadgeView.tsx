import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { Colors } from '@/foundation/theme/Colors';

import { Text } from '../basics/Text';

export interface BadgeViewProps extends PropsWithChildren {
  /** 0 shows no badge. */
  badgeCount?: number | 'dotOnly';
  /** A greater count shows as this with a plus. */
  topValue?: number;
  badgeBackgroundStyle?: StyleProp<ViewStyle>;
  badgeTextStyle?: StyleProp<TextStyle>;
}

/** A count or a dot on the corner of what it is about. */
export const BadgeView = ({
  badgeCount = 0,
  topValue,
  badgeBackgroundStyle,
  badgeTextStyle,
  children,
}: BadgeViewProps) => (
  <View>
    {children}
    {badgeCount === 'dotOnly' ? <View style={[styles.badge, styles.dot, badgeBackgroundStyle]} /> : null}
    {typeof badgeCount === 'number' && badgeCount > 0 ? (
      <View style={[styles.badge, styles.count, badgeBackgroundStyle]}>
        <Text numberOfLines={1} style={[styles.number, badgeTextStyle]}>
          {topValue !== undefined && badgeCount > topValue ? `${topValue}+` : badgeCount}
        </Text>
      </View>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  badge: { position: 'absolute', top: -4, borderRadius: 10, backgroundColor: Colors.red, pointerEvents: 'none' },
  dot: { right: -6, width: 10, height: 10 },
  // Grows away from what it sits on, so that three digits don't hide it.
  count: {
    left: '100%',
    marginLeft: -10,
    minWidth: 16,
    height: 16,
    paddingHorizontal: 3,
    alignItems: 'center',
    justifyContent: 'center',
  },
  number: { fontSize: 10, lineHeight: 14, color: Colors.white },
});
