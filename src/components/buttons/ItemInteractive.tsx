import { type ReactNode, memo } from 'react';
import { StyleSheet } from 'react-native';

import { AppConstants } from '@/foundation/constants/AppConstants';

import { Pressable } from '../basics/Pressable';
import { Text } from '../basics/Text';

interface Props {
  /** An icon as it is drawn. */
  Icon: ReactNode;
  /** Usually a counter. */
  value?: string;
  onTapped?: () => void;
  'aria-label'?: string;
  /** For what is on or off, as a like: makes it a check box. */
  'aria-checked'?: boolean;
}

/** An icon with a counter, as under a comment. */
export const ItemInteractive = memo(function ItemInteractive({ Icon, value, onTapped, ...named }: Props) {
  return (
    <Pressable
      {...named}
      role={named['aria-checked'] === undefined ? 'button' : 'checkbox'}
      disabled={!onTapped}
      hitSlop={AppConstants.hitSlopCloseButton}
      onPress={() => onTapped?.()}
      style={styles.row}
    >
      {Icon}
      {value ? <Text style={styles.value}>{value}</Text> : null}
    </Pressable>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  value: { marginLeft: 5, fontSize: 13 },
});
