/*
 * Runs small pieces of HTML through `allowedMarkup` and compares the tree that comes back, written
 * out as text, with the expected markup. Each row of the table holds a name, an input and the
 * expected output, and one test body serves them all.
 */
import { DomUtils } from 'htmlparser2';

import { allowedMarkup } from './allowedMarkup';

// Addresses without a host are resolved against this domain, so `/files/a.png` has a fixed result
// in the table.
jest.mock('@/foundation/settings', () => ({ settings: { WEB_DOMAIN: 'https://tav.example/' } }));

const shown = (html: string) => DomUtils.getOuterHTML(allowedMarkup(html), { encodeEntities: false });

test.each([
  ['plain text is a paragraph', 'Rice & fish', '<div>Rice & fish</div>'],
  ['scripts and styles go with what they hold', 'a<script>x()</script><style>b{}</style><p>c</p>', 'a<p>c</p>'],
  ['an unknown element leaves its text', '<blink>Hot <b>soup</b></blink>', 'Hot <b>soup</b>'],
  ['what hides in an unknown element is looked at too', '<x><img src="javascript:a()" onerror="b()"></x>', '<img>'],
  [
    'handlers and foreign attributes go',
    '<p onclick="x()" id="y" style="color:red">a</p>',
    '<p style="color:red">a</p>',
  ],
  ['a link leads to a page', '<a href=" JavaScript:x()">a</a><a href="intent:x">b</a>', '<a>a</a><a>b</a>'],
  [
    'an empty address and a place on the page lead nowhere',
    '<a>a</a><a href="#b">b</a><img src="">',
    '<a>a</a><a>b</a><img>',
  ],
  ['files of the phone stay private', '<img src="file:///data/x.png"><img src="content://x">', '<img><img>'],
  [
    'addresses without a host are the web site’s',
    '<img src="/files/a.png"><img src="//cdn.example/b.png">',
    '<img src="https://tav.example/files/a.png"><img src="https://cdn.example/b.png">',
  ],
  [
    'a frame brings no page of its own',
    '<iframe srcdoc="<script>x()</script>" src="data:text/html,x"></iframe>',
    '<iframe></iframe>',
  ],
  ['blanks beside spans stay', 'a <span> b </span> c', 'a\u00a0<span>\u00a0b\u00a0</span>\u00a0c'],
  ['nothing gives nothing', '', '<div></div>'],
])('%s', (_name, html, expected) => {
  expect(shown(html)).toBe(expected);
});
