import Constants from 'expo-constants';

import { ALLOW, PLAYING, SANDBOX } from './frame';
import type { EmbeddedFrameProps, EmbeddedFrameView } from './types';

const escape = (text: string) => text.replace(/&/g, '&amp;').replace(/"/g, '&quot;').replace(/</g, '&lt;');

/** The video site plays only for a page that names its app. Its script runs there, so this is no address of the web site. */
const APP_ADDRESS = `https://${Constants.expoConfig?.android?.package}`;

/** The player's script looks for the frame and for a function of this name. */
const playerScript = (source: string) => `<script>
function onYouTubeIframeAPIReady() {
  new YT.Player('frame', { events: { onStateChange: function (event) {
    window.ReactNativeWebView.postMessage(String(event.data));
  } } });
}
</script><script src="${escape(source)}"></script>`;

const pageAround = ({ address, player }: Pick<EmbeddedFrameProps, 'address' | 'player'>) => `<!DOCTYPE html>
<meta name="viewport" content="width=device-width, initial-scale=1">
<body style="margin:0">
<iframe id="frame" src="${escape(address)}" sandbox="${SANDBOX}" allow="${ALLOW}" allowfullscreen
  style="display:block;width:100vw;height:100vh;border:0"></iframe>
${player ? playerScript(player.script) : ''}`;

export const EmbeddedFrame: EmbeddedFrameView = ({ address, title, player, onPlay, style }) => {
  const { WebView } = require('react-native-webview') as typeof import('react-native-webview');
  return (
    <WebView
      source={{ html: pageAround({ address, player }), baseUrl: player && APP_ADDRESS }}
      accessibilityLabel={title}
      incognito
      scrollEnabled={false}
      allowsFullscreenVideo
      allowsInlineMediaPlayback
      // The member has already asked for it.
      mediaPlaybackRequiresUserAction={!player}
      setSupportMultipleWindows={false}
      contentInsetAdjustmentBehavior="never"
      onMessage={({ nativeEvent }) => {
        if (Number(nativeEvent.data) === PLAYING) onPlay?.();
      }}
      // Android loses a page that is fully opaque when screens slide.
      style={[{ opacity: 0.99 }, style]}
    />
  );
};
