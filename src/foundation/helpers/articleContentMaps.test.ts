import { DomUtils, parseDocument } from 'htmlparser2';

import {
  ArticleContentImageMap,
  ArticleContentVideoMap,
  ArticleContentYoutubeLinkMap,
  type IRichTextTypeMap,
} from './articleContentMaps';
import {
  buildArticleRichMediaAttributes,
  buildArticleRichYoutubeEmbedAttributes,
  getArticleContentAttributes,
} from './articleMedia';
import { generateHref } from './markup';

type Element = Parameters<IRichTextTypeMap['toHtmlTagFn']>[0];

const NAME = `Ana's "best" <b>soup</b> & rice.png`;
const LINK = 'https://tav.example/files/soup.png?a=1&b=2';

const parse = (markup: string) => parseDocument(markup).firstChild as Element;

test.each([
  [
    'img',
    ArticleContentImageMap,
    buildArticleRichMediaAttributes({ type: 'image', uri: LINK, name: NAME, id: 12 }),
    NAME,
  ],
  ['video', ArticleContentVideoMap, buildArticleRichMediaAttributes({ type: 'video', uri: LINK, name: NAME }), NAME],
  [
    'iframe',
    ArticleContentYoutubeLinkMap,
    buildArticleRichYoutubeEmbedAttributes({ embedUrl: LINK, officialUrl: NAME, videoId: 'abc' }),
    LINK,
  ],
])('media keep their names and links through both forms: %s', (tag, map, attributes, label) => {
  const edited = parse(generateHref(LINK, NAME, attributes));
  // As a stored body: written out and read again between the steps.
  const shown = parse(DomUtils.getOuterHTML(map.toHtmlTagFn(edited)));
  const editedAgain = parse(DomUtils.getOuterHTML(map.toRichTextFn(shown)));

  expect(map.type).toBe(attributes['data-type']);
  expect(shown.name).toBe(tag);
  expect(shown.attribs).toMatchObject(attributes);
  expect(editedAgain.attribs).toEqual({ href: '', ...attributes });
  expect(DomUtils.textContent(editedAgain)).toBe(label);
});

test('ordinary values stand in the markup as they are, missing ones read as empty', () => {
  expect(generateHref('https://tav.example/a', 'Soup, hot!', { id: '1' })).toBe(
    '<a href="https://tav.example/a" id="1">Soup, hot!</a>',
  );
  expect(getArticleContentAttributes(parse('<p>'))).toEqual({
    type: '',
    source: '',
    name: '',
    id: '',
    class: 'content-article',
  });
});
