import { memo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Image } from 'expo-image';

import { goToPredefinedUrl } from '@/foundation/helpers/links';
import type { AdBannerRecord } from '@/foundation/records/media';
import { Images } from '@/foundation/theme/Images';

import { Pressable } from '../basics/Pressable';

/** An advertisement at the full width, as high as its picture. It can be tapped when it leads somewhere. */
export const AdBanner = memo(function AdBanner({ data }: { data?: AdBannerRecord }) {
  const [ratio, setRatio] = useState<number>();
  const [failed, setFailed] = useState<string>();

  const picture = data?.field_ad_image_mobile?.[0]?.absolute_url ?? data?.field_image_mobile_banner?.absolute_url;
  const address = data?.field_ad_url;
  if (!picture) return null;
  return (
    <Pressable
      aria-label="Advertisement"
      role="link"
      activeOpacity={0.9}
      disabled={!address}
      onPress={() => goToPredefinedUrl(address)}
    >
      <Image
        source={failed === picture ? Images.banner : picture}
        style={[styles.picture, { aspectRatio: ratio ?? USUAL }]}
        onLoad={({ source }) => setRatio(source.width / source.height)}
        onError={() => setFailed(picture)}
      />
    </Pressable>
  );
});

/** Width to height until the picture tells its own. */
const USUAL = 3;

const styles = StyleSheet.create({ picture: { width: '100%' } });
