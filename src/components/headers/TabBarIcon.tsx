/*
 * Draws an optional picture with a badge, and a label below or beside it. Whether it is focused
 * comes from the owner and changes the colour of the label and, where a second picture is given,
 * the picture too.
 */
import { Image } from 'expo-image';
import type { ImageSourcePropType } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/foundation/theme/Colors';

import { Text } from '../basics/Text';
import { BadgeView, type BadgeViewProps } from '../people/BadgeView';

interface Props extends Pick<BadgeViewProps, 'badgeCount'> {
  label: string;
  /**
   * Without it there is no badge either, because the badge wraps the picture; only the label is
   * left.
   */
  source?: ImageSourcePropType;
  /**
   * Replaces `source` while focused. Given alone it shows nothing, since `source` decides whether
   * a picture is drawn.
   */
  focusedSource?: ImageSourcePropType;
  focused?: boolean;
  directtion?: 'vertical' | 'horizontal';
}

/** A picture with its label: a tab of the bar or a row of a menu. */
export const TabBarIcon = ({
  label,
  source,
  focusedSource,
  focused = false,
  directtion = 'vertical',
  badgeCount,
}: Props) => (
  <View style={directtion === 'vertical' ? styles.column : styles.row}>
    {source ? (
      <BadgeView badgeCount={badgeCount} topValue={9}>
        <Image source={(focused && focusedSource) || source} contentFit="contain" style={styles.picture} />
      </BadgeView>
    ) : null}
    <Text numberOfLines={1} style={[styles.label, focused && styles.focused]}>
      {label}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center', justifyContent: 'center', gap: 5 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  picture: { width: 24, height: 24 },
  label: { fontSize: 11, color: Colors.grey3 },
  focused: { color: Colors.primary },
});
