/*
 * Draws a person's picture as a circle, which takes taps only when a handler is given. `Avatar`
 * keeps the handler and its label for itself and hands the rest to `Picture`, which picks between
 * the guest drawing, a default picture and the one at the address.
 */
import { Image, type ImageStyle } from 'expo-image';
import type { ReactNode } from 'react';
import type { StyleProp } from 'react-native';

import { Images } from '@/foundation/theme/Images';
import { ImageSvgs } from '@/foundation/theme/ImageSvgs';

import { NetWorkImage } from '../basics/NetWorkImage';
import { Pressable } from '../basics/Pressable';

export interface AvatarProps {
  /** The address of the picture. */
  source?: string | null;
  size?: number;
  isGuest?: boolean;
  /** What a tap does, for those who can't see the picture. */
  'aria-label'?: string;
  onTapped?: () => void;
  customImageStyle?: StyleProp<ImageStyle>;
  customLoadingImageComponent?: () => ReactNode;
}

/** The round picture of a person. */
export const Avatar = ({ onTapped, 'aria-label': label, ...rest }: AvatarProps) =>
  onTapped ? (
    <Pressable aria-label={label} onPress={onTapped}>
      <Picture {...rest} />
    </Pressable>
  ) : (
    <Picture {...rest} />
  );

const Picture = ({ source, size = 30, isGuest, customImageStyle, customLoadingImageComponent }: AvatarProps) => {
  // Comes before the address is looked at, so for a guest both `source` and `customImageStyle` are
  // ignored.
  if (isGuest) return <ImageSvgs.ProfileGuest width={size} height={size} />;
  // Half the side makes a circle: 30 gives a radius of 15. The caller's style comes last and can
  // override it.
  const round = [{ width: size, height: size, borderRadius: Math.round(size / 2) }, customImageStyle];
  if (!source) return <Image source={Images.avatar_picture_default_happy} contentFit="contain" style={round} />;
  return (
    <NetWorkImage
      source={{ uri: source }}
      contentFit="cover"
      style={[round, { overflow: 'hidden' }]}
      loadingImageComponent={customLoadingImageComponent}
    />
  );
};
