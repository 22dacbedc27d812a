/*
 * Holds a place for a picture while it is far off, loads it once it comes near, and then takes on
 * its real shape. The outer frame is there from the start because useIsNear watches it through the
 * ref. Loading fills it both before and during the load, so the look does not jump between the
 * two.
 */
import { useIMGElementProps } from '@native-html/render';
import type { CustomBlockRenderer } from '@native-html/render';
import { useState } from 'react';
import { type DimensionValue, Image, StyleSheet, View } from 'react-native';

import { DeviceHelper } from '@/foundation/helpers/DeviceHelper';
import { Validations } from '@/foundation/helpers/Validations';
import { useIsNear } from '@/foundation/hooks/useIsNear';
import { Images } from '@/foundation/theme/Images';

import { MediaPlaceHolder } from '../basics/MediaPlaceHolder';
import { NetWorkImage } from '../basics/NetWorkImage';

/** How far ahead of the screen a picture loads, in layout units. */
const AHEAD = 800;
const USUAL_ASPECT = 1.5;

/**
 * On a screen 390 wide, "200" gives 200 and "50%" stays "50%". A width of 600, zero or none falls
 * through to "100%", so a picture is not wider than its text.
 */
const widthOf = (width?: string | number): DimensionValue => {
  if (Number(width) > 0 && Number(width) <= DeviceHelper.dimensions.width) return Number(width);
  return Validations.PERCENTAGE_FORMAT.test(String(width)) ? (width as DimensionValue) : '100%';
};

const Loading = () => (
  <View style={styles.loading}>
    <MediaPlaceHolder isSquare />
    <Image source={Images.img_placeholder} resizeMode="contain" style={styles.icon} />
  </View>
);

/** A picture in a text. It loads when it comes near. */
export const MarkupImage: CustomBlockRenderer = (props) => {
  const { source, width, alt } = useIMGElementProps(props);
  const { ref, isNear } = useIsNear(AHEAD);
  // A guess of three to two until the picture loads; the frame's height follows from it.
  const [aspectRatio, setAspectRatio] = useState(USUAL_ASPECT);
  return (
    <View ref={ref} style={[styles.frame, { width: widthOf(width), aspectRatio }]}>
      {isNear ? (
        <NetWorkImage
          source={source}
          contentFit="contain"
          alt={alt}
          loadingImageComponent={Loading}
          onLoad={({ source: loaded }) => {
            // A height of zero is replaced by 1 to avoid dividing by it.
            const aspect = loaded.width / (loaded.height || 1);
            // Zero or NaN would make a useless frame, so the usual shape stays. A picture of 800
            // by 1000 gives 0.8, and the frame grows taller.
            if (aspect > 0) setAspectRatio(aspect);
          }}
          style={StyleSheet.absoluteFill}
        />
      ) : (
        <Loading />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { maxWidth: '100%', marginVertical: 8 },
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  icon: { position: 'absolute', width: 48, height: 48 },
});
