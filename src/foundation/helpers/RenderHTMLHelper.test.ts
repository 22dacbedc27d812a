/*
 * Sends article bodies through both conversions and checks that media, names and foreign links
 * survive, then covers nesting, scripts, video addresses and text length. The image and the
 * YouTube link are built once and shared by the first two tests.
 */
import { ArticleContentImageMap, ArticleContentVideoMap, ArticleContentYoutubeLinkMap } from './articleContentMaps';
import { buildArticleRichMediaAttributes, buildArticleRichYoutubeEmbedAttributes } from './articleMedia';
import { RenderHTMLHelper } from './RenderHTMLHelper';

const { convertHTMLToRichText, convertRichTextToHTML, generateEmbedVideoYoutubeUrl, generateHref, getContentLength } =
  RenderHTMLHelper;
const MAPS = [ArticleContentImageMap, ArticleContentVideoMap, ArticleContentYoutubeLinkMap];

/**
 * Holds quotes, angle brackets, an ampersand and a letter beyond ASCII, so that a gap in escaping
 * would damage the attribute that carries it.
 */
const NAME = `Lola's "best" <b>soup</b> & rice ñ.png`;
const image = generateHref(
  'x',
  NAME,
  buildArticleRichMediaAttributes({ type: 'image', uri: 'https://a/1', name: NAME }),
);
const youtube = generateHref(
  'https://v/embed/1',
  'https://youtu.be/1',
  buildArticleRichYoutubeEmbedAttributes({
    embedUrl: 'https://v/embed/1',
    officialUrl: 'https://youtu.be/1',
    videoId: '1',
  }),
);

test('a body goes from editing to reading and back with everything that it holds', () => {
  // The last link has a `data-type` that is expected to match none of the maps, so it has to pass
  // through untouched.
  const body = `<p>First</p>${image}<ul><li>${youtube}</li></ul><a href="https://a" data-type="media">other</a>`;
  const shown = convertRichTextToHTML(body, MAPS);
  expect(shown.match(/<(img|iframe)/g)).toEqual(['<img', '<iframe']);
  // A second pass changes nothing inside; it only adds the `div` that each conversion wraps around
  // its input.
  expect(convertRichTextToHTML(shown, MAPS)).toBe(`<div>${shown}</div>`);

  const edited = convertHTMLToRichText(shown, MAPS);
  expect(edited).toContain('<a href="https://a" data-type="media">other</a>');
  // The `href` of the image link does not survive the round trip and comes back empty, while its
  // other attributes do.
  expect(edited).toContain(image.replace('href="x"', 'href=""'));
  expect(edited).toContain('data-name="https://youtu.be/1"');
  expect(edited).toContain('>https://v/embed/1</a>');
});

test('an item inside another goes with it, scripts never come along', () => {
  // Builds a `div` with the attributes of the image item and the YouTube link inside it. The
  // pattern below allows one picture and nothing else, neither a frame nor the script.
  const outer = image
    .replace('</a>', `${youtube}</a>`)
    .replace('<a', '<div')
    .replace(/<\/a>$/, '</div>');
  expect(convertRichTextToHTML(`${outer}<script>steal()</script>`, MAPS)).toMatch(/^<div><img [^>]*><\/div>$/);
  expect(convertRichTextToHTML('<p>Plain &amp; simple</p>', MAPS)).toBe('<div><p>Plain &amp; simple</p></div>');
});

test.each([
  ['https://www.youtube.com/watch?v=abc-_123&t=5', 'abc-_123'],
  ['https://m.youtube.com/watch?app=desktop&v=abc', 'abc'],
  ['https://youtu.be/abc?si=shared', 'abc'],
  ['https://www.youtube.com/shorts/abc', 'abc'],
  ['https://www.youtube.com/embed/abc', 'abc'],
  ['https://files.example/abc.mp4', undefined],
  ['', undefined],
])('the video that %s names', (url, videoId) => {
  expect(generateEmbedVideoYoutubeUrl(url)).toEqual(
    videoId && { videoId, embedUrl: `https://www.youtube.com/embed/${videoId}` },
  );
});

// An entity counts as the one character it stands for, which makes 5 in the second row, and the
// style sheet adds none.
test.each([
  ['<b>abc</b>', 3],
  ['<p>a &amp; b</p><style>p{}</style>', 5],
  ['', 0],
])('the characters that a person reads in %p', (html, count) => {
  expect(getContentLength(html)).toBe(count);
});
