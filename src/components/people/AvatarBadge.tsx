/*
 * Lays a small tier mark over the lower right corner of an `Avatar`, sized in proportion to the
 * picture.
 */
import { StyleSheet, View } from 'react-native';

import { ImageSvgs } from '@/foundation/theme/ImageSvgs';

import { Avatar, type AvatarProps } from './Avatar';

interface Props extends AvatarProps {
  size: number;
  tier?: string;
}

const TIERS: Record<string, keyof typeof ImageSvgs> = { Bronze: 'BronzeTier', Silver: 'SilverTier', Gold: 'GoldTier' };

/** A member's picture with the mark of the tier. */
export const AvatarBadge = ({ tier = '', ...avatar }: Props) => {
  // A guest, or a tier that `TIERS` doesn't list, gets no mark.
  const Tier = !avatar.isGuest && TIERS[tier] ? ImageSvgs[TIERS[tier]] : undefined;
  // A picture of 36 gets a mark of 10, one of 72 a mark of 20.
  const side = (10 * avatar.size) / 36;
  return (
    <View>
      <Avatar {...avatar} />
      {Tier ? (
        <View style={styles.mark}>
          <Tier width={side} height={side} />
        </View>
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({ mark: { position: 'absolute', right: 0, bottom: 0, pointerEvents: 'none' } });
