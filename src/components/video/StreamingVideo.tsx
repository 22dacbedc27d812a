/*
 * Shows a poster with a play button and mounts the real player only after a tap. Coming near the
 * screen sets off the search for a picture; once that is settled, the button appears and
 * onVideoReady is told. Two flags steer the rest: isStarted decides whether VideoPlayback exists,
 * isPaused whether it runs. The end of the video or an error clears both back to the poster.
 */
import { Image } from 'expo-image';
import { useEffect, useEffectEvent, useState } from 'react';
import { type DimensionValue, StyleSheet, View } from 'react-native';

import { useIsNear } from '@/foundation/hooks/useIsNear';
import { I18n } from '@/foundation/texts/I18n';
import { Colors } from '@/foundation/theme/Colors';
import { AppDialog } from '@/navigation/AppDialog';

import { PlayButton } from './PlayButton';
import { useVideoPicture } from './useVideoPicture';
import { VideoPlayback } from './VideoPlayback';

export interface StreamingVideoProps {
  url: string;
  width?: DimensionValue;
  height?: DimensionValue;
  buttonPlayPauseSize?: number;
  resizeMode?: 'contain' | 'cover' | 'stretch';
  /** For videos of which no picture can be made: the image view may know one. */
  useFastImageHelper?: boolean;
  onPlayed?: () => void;
  onPaused?: () => void;
  /** The poster stands. It gets width divided by height, or nothing when there is no picture to tell. */
  onVideoReady?: (aspect?: number) => void;
}

/**
 * StreamingVideo keys this by url, so another url starts with fresh state and does not inherit a
 * running player.
 */
const Video = ({
  url,
  width = '100%',
  height,
  buttonPlayPauseSize,
  resizeMode = 'contain',
  useFastImageHelper = false,
  onPlayed,
  onPaused,
  onVideoReady,
}: StreamingVideoProps) => {
  const { ref, isNear } = useIsNear();
  const { picture, isSettled } = useVideoPicture(isNear ? url : '');
  const [isStarted, setIsStarted] = useState(false);
  const [isPaused, setIsPaused] = useState(true);

  // The effect depends on isPaused alone, while the effect event reads the latest callbacks, so a
  // new callback from the parent causes no extra call. It also runs on mount, when isPaused is
  // true, so onPaused is called once before any play.
  const tell = useEffectEvent(() => (isPaused ? onPaused : onPlayed)?.());
  useEffect(() => tell(), [isPaused]);
  const tellReady = useEffectEvent(() => onVideoReady?.(picture && picture.width / picture.height));
  useEffect(() => {
    if (isSettled) tellReady();
  }, [isSettled]);

  const play = () => {
    // Both flags change in one render, so VideoPlayback mounts already unpaused and starts at
    // once.
    setIsStarted(true);
    setIsPaused(false);
  };
  const stop = () => {
    // Unmounts the player, so the next tap creates a new one that begins at the start.
    setIsStarted(false);
    setIsPaused(true);
  };
  const giveUp = () => {
    stop();
    AppDialog.showToast(I18n.t('There_may_be_a_problem_with_the_server__Please_try_again!'));
  };

  // A made picture wins. The url itself is tried only after the search has settled and the caller
  // has asked for it; otherwise the black frame shows.
  const poster = picture?.uri ?? (isSettled && useFastImageHelper ? url : undefined);
  return (
    <View ref={ref} style={[styles.frame, { width, height }]}>
      {poster ? (
        <Image
          source={poster}
          contentFit={resizeMode === 'stretch' ? 'fill' : resizeMode}
          onLoad={({ source }) => {
            // Tells the aspect only for the fallback poster, since a made picture was already
            // reported by the effect. The height check avoids dividing by zero.
            if (!picture && source.height > 0) onVideoReady?.(source.width / source.height);
          }}
          style={StyleSheet.absoluteFill}
        />
      ) : null}
      {isStarted ? (
        <VideoPlayback
          url={url}
          isPaused={isPaused}
          buttonSize={buttonPlayPauseSize}
          resizeMode={resizeMode}
          onTogglePause={() => setIsPaused(!isPaused)}
          onEnd={stop}
          onFail={giveUp}
        />
      ) : null}
      {isSettled && !isStarted ? <PlayButton size={buttonPlayPauseSize} onPress={play} /> : null}
    </View>
  );
};

/** A video from a file or a stream. Nothing of it is loaded before somebody plays it, but for its poster. */
export const StreamingVideo = (props: StreamingVideoProps) => <Video key={props.url} {...props} />;

const styles = StyleSheet.create({
  frame: { backgroundColor: Colors.black, overflow: 'hidden' },
});
