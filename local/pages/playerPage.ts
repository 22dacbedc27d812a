/** A player as the video site embeds it: it says what it does to a page that listens. */
export const playerPage = (id: string) => `<!DOCTYPE html>
<title>Player</title>
<style>
  body { margin: 0; height: 100vh; display: grid; place-items: center; background: #111 url(/site/video-site/vi/${id}/maxresdefault.jpg) center / cover }
  button { padding: 12px 20px; border: 0; border-radius: 24px; font: 16px system-ui; background: #fffc }
</style>
<button></button>
<script>
  const button = document.querySelector('button');
  let isPlaying = false;
  let hears = false;
  const tell = () => hears && parent.postMessage(JSON.stringify({ event: 'onStateChange', info: isPlaying ? 1 : 2 }), '*');
  const toggle = () => {
    isPlaying = !isPlaying;
    button.textContent = isPlaying ? 'Pause' : 'Play';
    tell();
  };
  button.onclick = toggle;
  toggle();
  if (!location.search.includes('autoplay=1')) toggle();
  addEventListener('message', ({ data }) => {
    if (JSON.parse(data).event !== 'listening') return;
    hears = true;
    tell();
  });
</script>`;
