import { type DomUtils, parseDocument } from 'htmlparser2';

import { RichTextActionType } from '../constants/RichTextActionType';
import {
  type ArticleContentAttributes,
  buildArticleContentAttributes,
  getArticleContentAttributes,
} from './articleMedia';
import { generateHref, generateIframe, generateImage, generateVideo } from './markup';

type Element = NonNullable<ReturnType<typeof DomUtils.findOne>>;
type Item = ReturnType<typeof getArticleContentAttributes>;
type Build = (item: Item, attributes: ArticleContentAttributes) => string;

/** Turns one kind of media in the body of an article from the form for editing into the form for reading, and back. */
export interface IRichTextTypeMap {
  /** Its elements are known by this `data-type`. */
  type: RichTextActionType;
  toHtmlTagFn: (element: Element) => Element;
  toRichTextFn: (element: Element) => Element;
}

const rebuildBy = (type: RichTextActionType, build: Build) => (element: Element) => {
  const item = getArticleContentAttributes(element);
  const markup = build(item, buildArticleContentAttributes(type, item.source, item.name, item.id));
  return parseDocument(markup).firstChild as Element;
};

const createMap = (type: RichTextActionType, toHtmlTag: Build, labelOf: (item: Item) => string): IRichTextTypeMap => ({
  type,
  toHtmlTagFn: rebuildBy(type, toHtmlTag),
  toRichTextFn: rebuildBy(type, (item, attributes) => generateHref('', labelOf(item), attributes)),
});

export const ArticleContentVideoMap = createMap(
  RichTextActionType.Video,
  ({ source }, attributes) => generateVideo(source, attributes),
  ({ name }) => name,
);

export const ArticleContentImageMap = createMap(
  RichTextActionType.Image,
  ({ source }, attributes) => generateImage(source, attributes),
  ({ name }) => name,
);

export const ArticleContentYoutubeLinkMap = createMap(
  RichTextActionType.YoutubeEmbed,
  ({ source }, attributes) => generateIframe(source, 'YouTube video player', attributes),
  ({ source }) => source,
);
