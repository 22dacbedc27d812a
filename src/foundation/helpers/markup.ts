type Attributes = { readonly [name: string]: string };

const ESCAPES: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };

/** Makes any text safe as the content of an element and as the value of an attribute. */
export const escapeMarkup = (text: string) => text.replace(/[&<>"]/g, (sign) => ESCAPES[sign]!);

const openTag = (name: string, attributes: Attributes) =>
  `<${[name, ...Object.entries(attributes).map(([key, value]) => `${key}="${escapeMarkup(value)}"`)].join(' ')}>`;

export const generateHref = (href: string, text: string, attributes: Attributes = {}) =>
  `${openTag('a', { href, ...attributes })}${escapeMarkup(text)}</a>`;

export const generateImage = (src: string, attributes: Attributes = {}) =>
  openTag('img', { alt: '', src, ...attributes });

export const generateVideo = (src: string, attributes: Attributes = {}) =>
  `${openTag('video', { controls: '', ...attributes })}${openTag('source', { src })}</video>`;

const FRAME_MAY = 'accelerometer; autoplay; clipboard-write; encrypted-media; gyroscope; picture-in-picture; web-share';

export const generateIframe = (src: string, title: string, attributes: Attributes = {}) =>
  `${openTag('iframe', { src, title, frameborder: '0', allow: FRAME_MAY, allowfullscreen: '', ...attributes })}</iframe>`;
