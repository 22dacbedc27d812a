/*
 * Shows a foreign page in a sandboxed iframe and reports when a player in it starts to play. Once
 * the frame has loaded, the component asks the player by message to send its state changes. The
 * answers come back as window messages, and `onPlay` is called for those that come from this frame
 * and carry the playing state.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';

import { ALLOW, PLAYING, SANDBOX } from './frame';
import type { EmbeddedFrameView } from './types';

interface PlayerMessage {
  event?: string;
  info?: number | { playerState?: number };
}

/**
 * The state comes bare or inside an object: `{"info":1}` and `{"info":{"playerState":1}}` both
 * give 1. A null `info` or text that isn't JSON gives undefined, which matches no state.
 */
const stateOf = (text: unknown) => {
  try {
    const { info } = JSON.parse(String(text)) as PlayerMessage;
    return typeof info === 'object' ? info?.playerState : info;
  } catch {
    return undefined;
  }
};

export const EmbeddedFrame: EmbeddedFrameView = ({ address, title, player, onPlay, style }) => {
  const frame = useRef<HTMLIFrameElement>(null);
  // As an effect event it sees the latest `onPlay` without the window listener being added again.
  const hear = useEffectEvent(({ source, data }: MessageEvent<unknown>) => {
    // The window hears messages from other frames and windows too, so the sender is compared
    // first.
    if (source === frame.current?.contentWindow && stateOf(data) === PLAYING) onPlay?.();
  });
  const isPlayer = !!player;
  useEffect(() => {
    if (!isPlayer) return undefined;
    const listener = (message: MessageEvent) => hear(message);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, [isPlayer]);

  /** What the player's own script would say; running that here would let a stranger into the app. */
  const ask = (message: object) =>
    frame.current?.contentWindow?.postMessage(JSON.stringify({ id: 1, channel: 'widget', ...message }), '*');

  // A page of the app's own origin with both scripts and `allow-same-origin` could reach the app's
  // document and lift its sandbox, so it loses that permission. Relative addresses resolve to this
  // origin as well.
  const isOwnOrigin = new URL(address, location.href).origin === location.origin;
  return (
    <View style={style}>
      <iframe
        ref={frame}
        src={address}
        title={title}
        sandbox={isOwnOrigin ? SANDBOX.replace('allow-same-origin ', '') : SANDBOX}
        allow={ALLOW}
        onLoad={() => {
          // The requests wait for the load, as before it the player's page isn't there to hear
          // them.
          if (!isPlayer) return;
          ask({ event: 'listening' });
          ask({ event: 'command', func: 'addEventListener', args: ['onStateChange'] });
        }}
        style={{ display: 'block', width: '100%', height: '100%', border: 0 }}
      />
    </View>
  );
};
