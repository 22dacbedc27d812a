import { RichTextActionType } from '../constants/RichTextActionType';
import type { EntityId } from '../records/paging';

/** What marks an element of an article's body as a picture or a video. */
export type ArticleContentAttributes = {
  'data-link': string;
  'data-name': string;
  'data-id': string;
  'data-type': RichTextActionType;
  class: 'content-article';
};

/** Values stand as they are: whoever writes them into markup escapes them. */
export const buildArticleContentAttributes = (
  type: RichTextActionType,
  link: string,
  name: string,
  id?: EntityId | null,
): ArticleContentAttributes => ({
  'data-link': link,
  'data-name': name,
  'data-id': String(id ?? ''),
  'data-type': type,
  class: 'content-article',
});

interface Asset {
  type?: string;
  uri: string;
  name?: string | null;
  id?: EntityId | null;
}

export const buildArticleRichMediaAttributes = ({ type, uri, name, id }: Asset) =>
  buildArticleContentAttributes(
    type === 'image' ? RichTextActionType.Image : RichTextActionType.Video,
    uri,
    name ?? '',
    id,
  );

interface YoutubeLink {
  embedUrl: string;
  /** As the member typed it. */
  officialUrl: string;
  videoId: string;
}

export const buildArticleRichYoutubeEmbedAttributes = ({ embedUrl, officialUrl, videoId }: YoutubeLink) =>
  buildArticleContentAttributes(RichTextActionType.YoutubeEmbed, embedUrl, officialUrl, videoId);

/** Reads back what `buildArticleContentAttributes` has written. */
export const getArticleContentAttributes = ({ attribs }: { attribs: { readonly [name: string]: string } }) => ({
  type: attribs['data-type'] ?? '',
  source: attribs['data-link'] ?? '',
  name: attribs['data-name'] ?? '',
  id: attribs['data-id'] ?? '',
  class: 'content-article' as const,
});
