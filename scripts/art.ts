/**
 * Renders the pictures of `art/` into the files the app carries:
 *
 *   art/NAME.svg             src/assets/images/NAME.png, or .gif when it moves
 *   art/blue-icon/NAME.svg   src/assets/images/blue-icon/NAME.png
 *   art/icons/NAME.svg       src/foundation/theme/icons/NAME.tsx
 *   art/app/NAME.svg         src/assets/app/NAME.png, for the phone's own screens
 *   art/web/NAME.svg         public/NAME.png
 *
 * and the contact sheet `docs/pictures/index.html`. A source's width and height are the size in which
 * the picture is shown; files have three times as many pixels. Those for the phone and the browser
 * have exactly the source's size.
 *
 *   npx tsx scripts/art.ts            renders what changed
 *   npx tsx scripts/art.ts --all      renders everything
 *   npx tsx scripts/art.ts --check    only says where sources and results differ
 *
 * `art/rendered.json` remembers which source gave which result, so that a check needs no rendering
 * and gives the same answer on every machine.
 */
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import { GIFEncoder } from 'gifenc';

import { frameAt, lengthOf, moves } from './art/frames';
import { iconModule } from './art/icons';
import { encodePng, makePalette } from './art/pixels';
import { artFolder, readSvg } from './art/svg';

const root = join(__dirname, '..');
const memory = join(artFolder, 'rendered.json');
const sheet = join(root, 'docs/pictures/index.html');
const DENSITY = 3;
const FRAME = 0.05;

interface Picture {
  name: string;
  svg: string;
  file: string;
  render: () => Buffer | Promise<string>;
}

function pictures(): Picture[] {
  const from = (
    folder: string,
    toFile: (name: string, svg: string) => string,
    render: (name: string, svg: string) => Buffer | Promise<string>,
  ) =>
    readdirSync(join(artFolder, folder))
      .filter((file) => file.endsWith('.svg') && file !== 'shared.svg')
      .sort()
      .map((file) => {
        const name = file.slice(0, -4);
        const svg = readSvg(readFileSync(join(artFolder, folder, file), 'utf8'));
        return { name: join(folder, name), svg, file: join(root, toFile(name, svg)), render: () => render(name, svg) };
      });
  const raster = (_: string, svg: string) => (moves(svg) ? toGif(svg) : toPng(svg));
  const exact = (_: string, svg: string) => toPng(svg, 1);
  return [
    ...from('', (name, svg) => `src/assets/images/${name}.${moves(svg) ? 'gif' : 'png'}`, raster),
    ...from('blue-icon', (name) => `src/assets/images/blue-icon/${name}.png`, raster),
    ...from('app', (name) => `src/assets/app/${name}.png`, exact),
    ...from('web', (name) => `public/${name}.png`, exact),
    ...from('icons', (name) => `src/foundation/theme/icons/${name}.tsx`, iconModule),
  ];
}

function draw(svg: string, density = DENSITY) {
  const image = new Resvg(svg, { fitTo: { mode: 'zoom', value: density }, font: { loadSystemFonts: false } }).render();
  // The renderer hands out colours already dimmed by their opacity; files want them plain.
  const pixels = new Uint8Array(image.pixels);
  for (let i = 0; i < pixels.length; i += 4) {
    const alpha = pixels[i + 3]!;
    for (let c = i; alpha > 0 && c < i + 3; c++) pixels[c] = Math.min(255, Math.round((pixels[c]! * 255) / alpha));
  }
  return { pixels, width: image.width, height: image.height };
}

function toPng(svg: string, density?: number): Buffer {
  const { pixels, width, height } = draw(svg, density);
  return encodePng(pixels, width, height);
}

/** GIF knows only "there" and "not there": an edge pixel is there from half its opacity on. */
function toGif(svg: string): Buffer {
  const count = Math.ceil(lengthOf(svg) / FRAME) + 1;
  const frames = Array.from({ length: count }, (_, i) => draw(frameAt(svg, i * FRAME)));
  const { width, height } = frames[0]!;
  const film = Buffer.concat(frames.map((frame) => frame.pixels));
  for (let i = 0; i < film.length; i += 4) {
    if (film[i + 3]! < 128) film.fill(0, i, i + 4);
    else film[i + 3] = 255;
  }
  const { palette, indexes } = makePalette(new Uint8Array(film));
  const transparentIndex = palette.findIndex((colour) => colour[3] === 0);
  const gif = GIFEncoder();
  frames.forEach((_, i) =>
    gif.writeFrame(indexes.subarray(i * width * height, (i + 1) * width * height), width, height, {
      palette: i === 0 ? palette : undefined,
      transparent: transparentIndex >= 0,
      transparentIndex: Math.max(0, transparentIndex),
      delay: FRAME * 1000,
      repeat: -1,
      dispose: 2,
    }),
  );
  gif.finish();
  return Buffer.from(gif.bytes());
}

const hash = (content: string | Buffer) => createHash('sha256').update(content).digest('hex').slice(0, 12);
const resultOf = (file: string) => (existsSync(file) ? hash(readFileSync(file)) : 'missing');

async function main(): Promise<void> {
  const check = process.argv.includes('--check');
  const all = process.argv.includes('--all');
  const before: Record<string, string> = existsSync(memory) ? JSON.parse(readFileSync(memory, 'utf8')) : {};
  const after: Record<string, string> = {};
  const differing: string[] = [];

  for (const { name, svg, file, render } of pictures()) {
    const key = relative(root, file);
    if (all || before[key] !== `${hash(svg)} ${resultOf(file)}`) {
      differing.push(key);
      if (!check) {
        mkdirSync(dirname(file), { recursive: true });
        try {
          writeFileSync(file, await render());
        } catch (error) {
          throw new Error(`art/${name}.svg: ${(error as Error).message}`);
        }
      }
    }
    after[key] = `${hash(svg)} ${resultOf(file)}`;
  }
  for (const key of Object.keys(before).filter((old) => !(old in after))) {
    differing.push(`${key} (no source)`);
    if (!check) rmSync(join(root, key), { force: true });
  }
  if (!check) writeFileSync(memory, `${JSON.stringify(after, null, 1)}\n`);

  // Loaded only now: the sheet draws the icons that were just written.
  const { contactSheet } = await import('./art/sheet');
  const page = contactSheet();
  if (!existsSync(sheet) || readFileSync(sheet, 'utf8') !== page) {
    differing.push(relative(root, sheet));
    if (!check) {
      mkdirSync(dirname(sheet), { recursive: true });
      writeFileSync(sheet, page);
    }
  }

  if (!check) console.log(differing.length ? `Rendered ${differing.length} files.` : 'Everything is up to date.');
  else if (differing.length) {
    console.error(
      `These differ from their sources in art/; run "npx tsx scripts/art.ts":\n  ${differing.join('\n  ')}`,
    );
    process.exitCode = 1;
  } else console.log('Pictures and sources agree.');
}

void main();
