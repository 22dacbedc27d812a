import { settings } from '../settings';

/** A place on the page's own origin is none on a phone. */
const whole = (address: string) => (address.startsWith('/') ? '' : address);

/** Where the video site is. The settings may name a stand-in that plays and pictures its videos. */
export const VideoSite = {
  /** As stored texts name a video: an id follows. */
  EMBED_PATH: 'https://www.youtube.com/embed/',
  PLAYER_PATH: whole(settings.VIDEO_PLAYER_URL) || 'https://www.youtube.com/embed/',
  PICTURE_PATH: whole(settings.VIDEO_PICTURE_URL) || 'https://i.ytimg.com/vi/',
  PLAYER_SCRIPT: 'https://www.youtube.com/iframe_api',
} as const;
