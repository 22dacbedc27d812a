/*
 * Picks a player by the url and lays an optional loading view over it. Both players report to
 * handleReady, which takes the loading view away and passes the aspect on if there is one. The
 * site's player gets only the size, the button size and the play callback; the other props reach
 * StreamingVideo alone.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { Validations } from '@/foundation/helpers/Validations';

import { StreamingVideo, type StreamingVideoProps } from './StreamingVideo';
import { YoutubeVideo } from './YoutubeVideo';

interface Props extends Omit<StreamingVideoProps, 'buttonPlayPauseSize' | 'onVideoReady'> {
  customButtonPlayPauseSize?: number;
  /** Gets width divided by height once that is known. */
  onVideoReady?: (aspect: number) => void;
  /** Lies over the video until its poster stands. */
  loadingVideoComponent?: () => ReactNode;
  loadingVideoComponentPosition?: Pick<ViewStyle, 'width' | 'height' | 'top' | 'left' | 'right' | 'bottom'>;
}

/** Any video: a link to the video site plays there, everything else in the app's own player. */
export const ProductVideo = ({
  url,
  customButtonPlayPauseSize,
  onVideoReady,
  loadingVideoComponent,
  loadingVideoComponentPosition,
  ...rest
}: Props) => {
  // Holds the url that became ready instead of a flag. When url changes from A to B, readyUrl is
  // still A, so the loading view returns without any reset.
  const [readyUrl, setReadyUrl] = useState<string>();
  const handleReady = (aspect?: number) => {
    setReadyUrl(url);
    // A video without a picture reports no aspect: the loading view still goes, but the caller is
    // not told.
    if (aspect) onVideoReady?.(aspect);
  };
  const { height, width, onPlayed } = rest;

  return (
    <View style={styles.frame}>
      {Validations.isValidVideoYoutubeUrl(url) ? (
        <YoutubeVideo
          url={url}
          width={width}
          height={typeof height === 'object' ? undefined : (height ?? undefined)}
          buttonPlayPauseSize={customButtonPlayPauseSize}
          onVideoPlay={onPlayed}
          onVideoReady={handleReady}
        />
      ) : (
        <StreamingVideo
          {...rest}
          url={url}
          buttonPlayPauseSize={customButtonPlayPauseSize}
          onVideoReady={handleReady}
        />
      )}
      {readyUrl !== url && loadingVideoComponent ? (
        <View style={[styles.loading, loadingVideoComponentPosition]}>{loadingVideoComponent()}</View>
      ) : null}
    </View>
  );
};

/**
 * The loading view covers the frame unless loadingVideoComponentPosition, which comes later in the
 * style array, overrides these values.
 */
const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center' },
  loading: { position: 'absolute', width: '100%', height: '100%' },
});
