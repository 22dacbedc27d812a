/**
 * Reads a picture's source. Two things go beyond plain SVG, both written as SVG and CSS write them:
 * `<use href="#name"/>` takes a symbol of `art/shared.svg`, and `var(--name)` one of its colours.
 * A `style="--name: …"` on a `use` gives the symbol other colours. Icons of the icon library are
 * symbols too, as `#icon:NAME`, and so are the vector icons drawn here, as `#drawn:NAME`.
 */
import { createRequire } from 'node:module';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import './svgTags';

const load = createRequire(__filename);

export const artFolder = join(__dirname, '../../art');
export const sharedText = readFileSync(join(artFolder, 'shared.svg'), 'utf8').replace(/<!--[\s\S]*?-->/g, '');

type Colours = Record<string, string>;

const readColours = (css: string): Colours =>
  Object.fromEntries([...css.matchAll(/--([\w-]+):\s*([^;"}]+)/g)].map(([, name, value]) => [name!, value!.trim()]));

const colours = readColours(/<style>([\s\S]*?)<\/style>/.exec(sharedText)?.[1] ?? '');

const symbols = new Map(
  [...sharedText.matchAll(/<symbol id="([\w-]+)">([\s\S]*?)<\/symbol>/g)].map(([, id, body]) => [id!, body!.trim()]),
);

type LibraryIcon = { __iconData: { node: [string, Record<string, string>][] } };

function libraryIcon(name: string): string {
  const { node } = (load(`lucide-react-native/icons/${name}`) as LibraryIcon).__iconData;
  return node
    .map(
      ([tag, { key: _, ...attributes }]) =>
        `<${tag} ${Object.entries(attributes)
          .map(([k, v]) => `${k}="${v}"`)
          .join(' ')}/>`,
    )
    .join('');
}

function drawnIcon(name: string): string {
  const source = readFileSync(join(artFolder, 'icons', `${name}.svg`), 'utf8');
  return source.slice(source.indexOf('>') + 1, source.lastIndexOf('</svg>')).trim();
}

function symbol(id: string): string {
  const [kind, name] = id.split(':');
  const body = name ? (kind === 'drawn' ? drawnIcon : libraryIcon)(name) : symbols.get(id);
  if (body === undefined) throw new Error(`art/shared.svg has no symbol "${id}"`);
  return body;
}

function paint(text: string, palette: Colours): string {
  return text.replace(/var\(--([\w-]+)\)/g, (whole, name: string) => palette[name] ?? whole);
}

function expand(text: string): string {
  return text.replace(/<use href="#([\w:-]+)"([^>]*?)\s*\/>/g, (_, id: string, attributes: string) => {
    const style = / style="([^"]*)"/.exec(attributes);
    const body = paint(expand(symbol(id)), readColours(style?.[1] ?? ''));
    return `<g${attributes.replace(style?.[0] ?? '\0', '')}>${body}</g>`;
  });
}

/** The picture as plain SVG that any renderer takes. */
export function readSvg(source: string): string {
  const svg = paint(expand(source.replace(/<!--[\s\S]*?-->/g, '')), colours);
  const unknown = /var\(--[\w-]+\)/.exec(svg);
  if (unknown) throw new Error(`art/shared.svg has no colour ${unknown[0]}`);
  return svg;
}
