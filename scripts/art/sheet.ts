/** The contact sheet: every picture and icon by its key, as large as in the app, on light and dark ground. */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { createElement } from 'react';
import { renderToStaticMarkup } from 'react-dom/server';

import './svgTags';
import { ImageSvgs } from '../../src/foundation/theme/ImageSvgs';

const root = join(__dirname, '../..');

const STYLE = `
  body { font: 13px/1.4 system-ui, sans-serif; margin: 32px; color: #222731; background: #f4f6f8 }
  h2 { margin: 40px 0 12px }
  main { display: flex; flex-wrap: wrap; gap: 12px; align-items: flex-start }
  figure { margin: 0; background: #fff; border-radius: 12px; overflow: hidden }
  figcaption { padding: 8px 12px; max-width: 400px; overflow-wrap: anywhere }
  div { display: flex }
  span { flex: 1; display: flex; justify-content: center; align-items: center; min-width: 56px; min-height: 56px; padding: 12px }
  span + span { background: #222731 }
  img, svg { display: block; max-width: none }`;

const tile = (key: string, picture: string) =>
  `<figure><div><span>${picture}</span><span>${picture}</span></div><figcaption>${key}</figcaption></figure>`;

const section = (title: string, tiles: string[]) => `<h2>${title}</h2>\n<main>\n${tiles.join('\n')}\n</main>`;

/** A picture file has three pixels for each point; both formats name their width near the start. */
function widthOf(file: string): number {
  const bytes = readFileSync(file);
  return (file.endsWith('.gif') ? bytes.readUInt16LE(6) : bytes.readUInt32BE(16)) / 3;
}

const GROUP_OR_KEY = /^ {2}\/\/ (.+)$|get (\w+)\(\)[^{]*\{\s*return require\('([^']+)'\)/gm;

/** A table's groups, its comments, and in each the keys with their files. */
function pictureSections(table: string, title: string): string[] {
  const folder = join(root, 'src/foundation/theme');
  const groups = new Map<string, string[]>();
  let group = title;
  for (const [, comment, key, path] of readFileSync(join(folder, `${table}.ts`), 'utf8').matchAll(GROUP_OR_KEY)) {
    group = comment ?? group;
    if (!key || !path) continue;
    const picture = `<img src="${path.replace('../../', '../../src/')}" width="${widthOf(join(folder, path))}">`;
    groups.set(group, [...(groups.get(group) ?? []), tile(key, picture)]);
  }
  return [...groups].map(([name, tiles]) => section(name, tiles));
}

export function contactSheet(): string {
  const icons = Object.entries(ImageSvgs).map(([key, Icon]) =>
    // The dashed frame fills what it lies on, so it gets something to lie on.
    tile(key, renderToStaticMarkup(createElement(Icon, key === 'VariantDash' ? { width: 72, height: 32 } : {}))),
  );
  return `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<title>Tav: pictures and icons</title>
<style>${STYLE}
</style>
<h1>Pictures and icons</h1>
<p>Written by <code>npx tsx scripts/art.ts</code> from the sources in <code>art/</code>.</p>
${pictureSections('Images', 'Images').join('\n')}
${section('Vector icons (ImageSvgs)', icons)}
${pictureSections('ImagesBlueIcon', 'Blue icons (ImagesBlueIcon)').join('\n')}
</html>
`;
}
