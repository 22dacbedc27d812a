/*
 * Creates a player for the url, keeps it in step with isPaused and draws the controls over it. The
 * pause state belongs to the parent: a tap calls onTogglePause, and the changed prop comes back to
 * the effect that plays or pauses. Player events feed the progress bar and report the end or an
 * error upwards.
 */
import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Colors } from '@/foundation/theme/Colors';

import { Pressable } from '../basics/Pressable';
import { PlayButton } from './PlayButton';
import { VideoProgress } from './VideoProgress';

interface Props {
  url: string;
  isPaused: boolean;
  buttonSize?: number;
  resizeMode: 'contain' | 'cover' | 'stretch';
  onTogglePause: () => void;
  onEnd: () => void;
  onFail: () => void;
}

/** Plays a file or a stream from the moment it is drawn. */
export const VideoPlayback = ({ url, isPaused, buttonSize, resizeMode, onTogglePause, onEnd, onFail }: Props) => {
  // Until the first frame is drawn, a running video shows a spinner and its pause area is
  // disabled.
  const [isShown, setIsShown] = useState(false);
  const [times, setTimes] = useState({ currentTime: 0, duration: 0 });
  const player = useVideoPlayer(url, (created) => {
    // In seconds. The player sends no timeUpdate events unless this is above zero, and the
    // progress bar would stand still.
    created.timeUpdateEventInterval = 0.5;
  });

  useEffect(() => {
    if (isPaused) player.pause();
    else player.play();
  }, [player, isPaused]);

  // The event carries no duration, so it is read from the player each time; it can still be 0
  // before the video's data has loaded.
  useEventListener(player, 'timeUpdate', ({ currentTime }) => setTimes({ currentTime, duration: player.duration }));
  useEventListener(player, 'playToEnd', onEnd);
  useEventListener(player, 'statusChange', ({ status }) => {
    if (status === 'error') onFail();
  });

  return (
    <View style={styles.area}>
      <VideoView
        player={player}
        nativeControls={false}
        contentFit={resizeMode === 'stretch' ? 'fill' : resizeMode}
        onFirstFrameRender={() => setIsShown(true)}
        style={styles.video}
      />
      {isPaused ? (
        <PlayButton size={buttonSize} onPress={onTogglePause} />
      ) : (
        <Pressable aria-label="Pause" disabled={!isShown} onPress={onTogglePause} style={styles.area}>
          {isShown ? <VideoProgress {...times} /> : <ActivityIndicator color={Colors.primary} style={styles.area} />}
        </Pressable>
      )}
    </View>
  );
};

/**
 * Used for the outer box, the pause area and the spinner alike, so each fills the one around it.
 */
const styles = StyleSheet.create({
  area: StyleSheet.absoluteFill,
  // A browser's video takes its own size otherwise.
  video: { width: '100%', height: '100%' },
});
