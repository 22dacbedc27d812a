import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useIsNear } from '@/foundation/hooks/useIsNear';
import { ImageSvgs } from '@/foundation/theme/ImageSvgs';

import { MediaPlaceHolder } from '../basics/MediaPlaceHolder';

interface Size {
  width: number;
  height: number;
}

interface Props {
  /** Width divided by height, until the content tells its own. */
  usualAspect: number;
  /** Shows that there will be something to play. */
  isVideo?: boolean;
  /** Draws the content once there is an address, a width and somebody near. */
  children?: (size: Size, onAspect: (aspect: number) => void) => ReactNode;
}

/** How far ahead of the screen the content is drawn, in layout units. */
const AHEAD = 400;

/** As wide as the text around it, and as high as its content needs. */
export const MediaFrame = ({ usualAspect, isVideo = false, children }: Props) => {
  const { ref, isNear } = useIsNear(AHEAD);
  const [width, setWidth] = useState(0);
  const [aspect, setAspect] = useState(usualAspect);
  const height = width > 0 ? width / aspect : 200;
  return (
    <View
      ref={ref}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.frame, { height }]}
    >
      {children && width > 0 && isNear ? (
        children({ width, height }, setAspect)
      ) : (
        <>
          <MediaPlaceHolder isSquare />
          {isVideo ? (
            <View style={styles.icon}>
              <ImageSvgs.IconPlay width={50} height={50} />
            </View>
          ) : null}
        </>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { width: '100%', marginVertical: 8, overflow: 'hidden' },
  icon: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', opacity: 0.6 },
});
