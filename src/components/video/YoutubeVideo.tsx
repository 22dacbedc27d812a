/*
 * Shows a video's poster until somebody taps it, then swaps it for the site's embedded player. The
 * video id taken from the url serves both the picture and the player address. The poster waits
 * until the frame is near the screen, and it reports an aspect whether the picture loads or fails,
 * so a waiting caller hears either way.
 */
import { Image } from 'expo-image';
import { useRef, useState } from 'react';
import { type DimensionValue, StyleSheet, View } from 'react-native';

import { VideoSite } from '@/foundation/constants/VideoSite';
import { RenderHTMLHelper } from '@/foundation/helpers/RenderHTMLHelper';
import { useIsNear } from '@/foundation/hooks/useIsNear';
import { Colors } from '@/foundation/theme/Colors';
import { EmbeddedFrame } from '@/platform/embeddedFrame';

import { PlayButton } from './PlayButton';

interface Props {
  url: string;
  /** A number or its digits; 200 otherwise. */
  height?: number | string;
  width?: DimensionValue;
  buttonPlayPauseSize?: number;
  /** The poster stands; it gets width divided by height. */
  onVideoReady?: (aspect: number) => void;
  /** The first time that it plays. */
  onVideoPlay?: () => void;
}

/** How far ahead of the screen a poster loads, in layout units. */
const AHEAD = 400;
/**
 * Told when the picture fails, or when its size is 0 by 0 and the division gives NaN.
 */
const USUAL_ASPECT = 16 / 9;

const Video = ({ url, height, width = '100%', buttonPlayPauseSize, onVideoReady, onVideoPlay }: Props) => {
  const { ref, isNear } = useIsNear(AHEAD);
  const [isStarted, setIsStarted] = useState(false);
  // A ref, because changing it needs no new render. It starts afresh with another url, since the
  // component is keyed by that.
  const hasPlayed = useRef(false);
  // Undefined when no id can be taken from the url; then neither poster nor button is drawn and
  // the frame stays black.
  const id = RenderHTMLHelper.generateEmbedVideoYoutubeUrl(url)?.videoId;

  const handlePlay = () => {
    // However often the frame calls onPlay, the caller hears of the first time only.
    if (!hasPlayed.current) onVideoPlay?.();
    hasPlayed.current = true;
  };

  // Number turns '180' into 180, while undefined or '50%' gives NaN and so 200; a height of 0 also
  // becomes 200. The tap on the poster already counts as the start, so the player is asked to
  // autoplay.
  return (
    <View ref={ref} style={[styles.frame, { width, height: Number(height) || 200 }]}>
      {isStarted ? (
        <EmbeddedFrame
          address={`${VideoSite.PLAYER_PATH}${id}?enablejsapi=1&autoplay=1&playsinline=1`}
          title="Video"
          player={{ script: VideoSite.PLAYER_SCRIPT }}
          onPlay={handlePlay}
          style={StyleSheet.absoluteFill}
        />
      ) : null}
      {isNear && id && !isStarted ? (
        <>
          <Image
            source={`${VideoSite.PICTURE_PATH}${id}/maxresdefault.jpg`}
            contentFit="cover"
            onLoad={({ source }) => onVideoReady?.(source.width / source.height || USUAL_ASPECT)}
            onError={() => onVideoReady?.(USUAL_ASPECT)}
            style={StyleSheet.absoluteFill}
          />
          <PlayButton size={buttonPlayPauseSize} onPress={() => setIsStarted(true)} />
        </>
      ) : null}
    </View>
  );
};

/** A video of the video site. Its player loads when somebody plays it. */
export const YoutubeVideo = (props: Props) => <Video key={props.url} {...props} />;

const styles = StyleSheet.create({
  frame: { backgroundColor: Colors.black, overflow: 'hidden' },
});
