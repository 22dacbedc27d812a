/*
 * Plays the video named by the source elements inside the tag, and lets the player correct the
 * frame's shape.
 */
import type { CustomBlockRenderer } from '@native-html/render';
import { DomUtils } from 'htmlparser2';

import { ProductVideo } from '../video/ProductVideo';
import { MediaFrame } from './MediaFrame';

/** A video in a text. */
export const MarkupVideo: CustomBlockRenderer = ({ tnode: { domNode } }) => {
  const sources = domNode ? DomUtils.getElementsByTagName('source', domNode) : [];
  // The first source with an address that is not empty wins; with none, the place holder stays.
  const url = sources.find(({ attribs }) => attribs.src)?.attribs.src;
  return (
    <MediaFrame isVideo usualAspect={1.5}>
      {url ? (size, onAspect) => <ProductVideo url={url} {...size} onVideoReady={onAspect} /> : undefined}
    </MediaFrame>
  );
};
