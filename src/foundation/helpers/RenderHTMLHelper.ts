import { DomUtils, parseDocument } from 'htmlparser2';

import { VideoSite } from '../constants/VideoSite';
import type { IRichTextTypeMap } from './articleContentMaps';
import { escapeMarkup, generateHref, generateIframe, generateImage, generateVideo } from './markup';
import { Validations } from './Validations';

type Element = Parameters<IRichTextTypeMap['toHtmlTagFn']>[0];
type Rebuild = 'toHtmlTagFn' | 'toRichTextFn';

const IGNORED = ['script', 'style', 'head'];

/** The markup as a tree under one `div`, without what nobody is meant to read. */
const parse = (html: string) => {
  const wrapper = parseDocument(`<div>${html}</div>`).firstChild as Element;
  DomUtils.getElementsByTagName((tag) => IGNORED.includes(tag), wrapper).forEach(DomUtils.removeElement);
  return wrapper;
};

/** The library would leave angle brackets in attributes as they are, and filters on the way stumble over them. */
const serialize = (wrapper: Element) => {
  for (const node of DomUtils.filter(() => true, wrapper)) {
    if ('attribs' in node) {
      node.attribs = Object.fromEntries(
        Object.entries(node.attribs).map(([name, value]) => [name, escapeMarkup(value)]),
      );
    } else if (DomUtils.isText(node)) node.data = escapeMarkup(node.data);
  }
  return DomUtils.getOuterHTML(wrapper, { encodeEntities: false, emptyAttrs: true });
};

const convert = (html: string, maps: readonly IRichTextTypeMap[], rebuild: Rebuild) => {
  const wrapper = parse(html);
  // Parents come before their children, so an item inside another goes with it.
  for (const element of DomUtils.getElementsByTagName('*', wrapper.children)) {
    const map = maps.find(({ type }) => type === element.attribs['data-type']);
    if (map) DomUtils.replaceElement(element, map[rebuild](element));
  }
  return serialize(wrapper);
};

/** Builds, converts and measures markup, above all the bodies of articles with their pictures and videos. */
export const RenderHTMLHelper = {
  generateHref,
  generateImage,
  generateVideo,
  generateIframe,

  /** Into the form for editing, which is also the one that is sent: every medium is a link. */
  convertHTMLToRichText: (html: string, maps: readonly IRichTextTypeMap[]) => convert(html, maps, 'toRichTextFn'),
  /** Into the form for reading: media are pictures, videos and frames. */
  convertRichTextToHTML: (html: string, maps: readonly IRichTextTypeMap[]) => convert(html, maps, 'toHtmlTagFn'),

  /** Nothing for an address that is no video of the video site. */
  generateEmbedVideoYoutubeUrl(url: string) {
    const place = Validations.YOUTUBE_VIDEO_URL_FORMAT.exec(url)?.[1];
    const videoId = place && (/[?&]v=([\w-]+)/.exec(url)?.[1] ?? place.split(/[?#/]/)[0]);
    return videoId ? { videoId, embedUrl: VideoSite.EMBED_PATH + videoId } : undefined;
  },

  /** How many characters a person reads. */
  getContentLength: (html: string) => DomUtils.textContent(parse(html)).length,
};
