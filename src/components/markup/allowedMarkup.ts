import { DomUtils, parseDocument } from 'htmlparser2';

import { Validations } from '@/foundation/helpers/Validations';
import { settings } from '@/foundation/settings';

const words = (text: string) => new Set(text.split(' '));

const TAGS = words(
  'a abbr address article aside b blockquote br caption cite code dd del div dl dt em figcaption figure footer ' +
    'h1 h2 h3 h4 h5 h6 header hr i iframe img ins kbd li main mark ol p pre q s section small source span strike strong ' +
    'sub sup table tbody td tfoot th thead time tr u ul video',
);
/** Of any other element the text stays; of these nothing does. */
const DROPPED = words(
  'applet audio button canvas embed head link math meta noscript object script select style svg template textarea title',
);
const ATTRIBUTES = words('alt colspan dir height lang reversed rowspan start style title type width');
const ADDRESSES: Readonly<Record<string, { name: string; schemes: readonly string[] }>> = {
  // The mail and the phone app ask before they do anything.
  a: { name: 'href', schemes: ['https:', 'http:', 'mailto:', 'tel:'] },
  img: { name: 'src', schemes: ['https:', 'http:'] },
  source: { name: 'src', schemes: ['https:', 'http:'] },
  iframe: { name: 'src', schemes: ['https:', 'http:'] },
};

/** Addresses without a host belong to the web site; a place on the same page is no address. */
const wholeAddress = (address: string, schemes: readonly string[]) => {
  if (/^\s*(#|$)/.test(address)) return undefined;
  try {
    const { protocol, href } = new URL(address.trim(), settings.WEB_DOMAIN);
    return schemes.includes(protocol) ? href : undefined;
  } catch {
    return undefined;
  }
};

/** The blanks beside a `span` would get lost. */
const keepBlanks = (html: string) =>
  html
    .replace(/(<span[^>]*>) /g, '$1&nbsp;')
    .replaceAll(' </span>', '&nbsp;</span>')
    .replace(/ (<span[^>]*>)/g, '&nbsp;$1')
    .replaceAll('</span> ', '</span>&nbsp;');

/** The tree of a text from a server or a member, holding only what may be shown. */
export const allowedMarkup = (html: string) => {
  const document = parseDocument(keepBlanks(Validations.VALID_HTML.test(html) ? html : `<div>${html}</div>`));
  for (const element of DomUtils.getElementsByTagName('*', document)) {
    if (DROPPED.has(element.name)) DomUtils.removeElement(element);
    else if (!TAGS.has(element.name)) {
      [...element.children].forEach((child) => DomUtils.prepend(element, child));
      DomUtils.removeElement(element);
    } else {
      const { name = '', schemes = [] } = ADDRESSES[element.name] ?? {};
      const address = wholeAddress(element.attribs[name] ?? '', schemes);
      element.attribs = Object.fromEntries(
        Object.entries(element.attribs).filter(([attribute]) => ATTRIBUTES.has(attribute)),
      );
      if (address) element.attribs[name] = address;
    }
  }
  return document;
};
