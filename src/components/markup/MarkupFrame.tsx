/*
 * Picks the player for YouTube addresses and an embedded page for any other, each inside a
 * MediaFrame that waits until it is near.
 */
import type { CustomBlockRenderer } from '@native-html/render';

import { Validations } from '@/foundation/helpers/Validations';
import { EmbeddedFrame } from '@/platform/embeddedFrame';

import { YoutubeVideo } from '../video/YoutubeVideo';
import { MediaFrame } from './MediaFrame';

/** A part of another site in a text, most often a video of the video site. */
export const MarkupFrame: CustomBlockRenderer = ({ tnode: { attributes } }) => {
  const { src, title = '' } = attributes;
  if (src && Validations.isValidVideoYoutubeUrl(src)) {
    return (
      <MediaFrame isVideo usualAspect={16 / 9}>
        {(size, onAspect) => <YoutubeVideo url={src} {...size} onVideoReady={onAspect} />}
      </MediaFrame>
    );
  }
  // An embedded page does not report its shape, so the frame stays square. Without an address
  // there are no children and the place holder remains.
  return (
    <MediaFrame usualAspect={1}>
      {src ? (size) => <EmbeddedFrame address={src} title={title} style={size} /> : undefined}
    </MediaFrame>
  );
};
