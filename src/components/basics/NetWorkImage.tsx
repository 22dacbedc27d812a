import { Image, type ImageProps } from 'expo-image';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { addUrlParams } from '@/foundation/helpers/links';
import { Images } from '@/foundation/theme/Images';

export interface NetWorkImageProps extends Omit<ImageProps, 'source'> {
  source?: { uri?: string | null };
  /** Shown when there is no address. */
  fallBackComponent?: () => ReactNode;
  /** Lies over the picture while it loads. */
  loadingImageComponent?: () => ReactNode;
  loadingImageComponentPosition?: Pick<ViewStyle, 'width' | 'height' | 'top' | 'left' | 'right' | 'bottom'>;
  /** For a picture that changes under the same address. */
  noCache?: boolean;
}

/** A picture of the servers. */
export const NetWorkImage = ({
  source,
  fallBackComponent,
  loadingImageComponent,
  loadingImageComponentPosition,
  noCache = false,
  style,
  onLoadStart,
  onLoadEnd,
  ...rest
}: NetWorkImageProps) => {
  // Taken once per mount. If it were read on each render, a `noCache` picture would get a new
  // address every time and load again.
  const [shownAt] = useState(() => Date.now() * 1000);
  const [isLoading, setIsLoading] = useState(false);

  const address = source?.uri;
  // Null, undefined and an empty string all end here. The hooks stand above, because their number
  // may not depend on the address.
  if (!address) {
    if (fallBackComponent) return <View style={style}>{fallBackComponent()}</View>;
    return <Image {...rest} style={style} source={Images.img_folder_default} />;
  }
  return (
    <View style={style}>
      <Image
        // A mouse drags the carousel, not the picture.
        draggable={false}
        {...rest}
        style={styles.picture}
        source={noCache ? addUrlParams(address, [`t=${shownAt}`]) : address}
        onLoadStart={() => {
          // The handlers are taken out of `rest` and called from here, so a caller can listen to
          // loading without switching off the layer's own state.
          setIsLoading(true);
          onLoadStart?.();
        }}
        onLoadEnd={() => {
          setIsLoading(false);
          onLoadEnd?.();
        }}
      />
      {isLoading && loadingImageComponent ? (
        <View style={[styles.loading, loadingImageComponentPosition]}>{loadingImageComponent()}</View>
      ) : null}
    </View>
  );
};

/**
 * The loading layer covers the whole box unless `loadingImageComponentPosition`, which comes later
 * in the list, moves or resizes it.
 */
const styles = StyleSheet.create({
  picture: { width: '100%', height: '100%' },
  loading: { position: 'absolute', width: '100%', height: '100%' },
});
