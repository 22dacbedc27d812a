/** From pixels to small files: a palette of the colours that matter, and a PNG that uses it. */
import { crc32, deflateSync } from 'node:zlib';

export type Palette = number[][];

/**
 * Flat pictures have a few true colours and thousands of blends along their edges. The true ones
 * stay exact, and the blends are thinned out until 256 are left.
 */
export function makePalette(pixels: Uint8Array): { palette: Palette; indexes: Uint8Array } {
  const words = new Uint32Array(pixels.buffer, pixels.byteOffset, pixels.byteLength / 4);
  const counts = new Map<number, number>();
  for (const word of words) counts.set(word, (counts.get(word) ?? 0) + 1);
  const byWeight = [...counts.keys()].sort((a, b) => counts.get(b)! - counts.get(a)! || a - b);

  let palette: Palette = [];
  for (let gap = 0; ; gap = gap * 1.4 + 8) {
    palette = [];
    for (const word of byWeight) {
      const colour = channels(word);
      if (gap === 0 || palette.every((other) => distance(colour, other) > gap)) palette.push(colour);
      if (palette.length > 256) break;
    }
    if (palette.length <= 256) break;
  }

  const nearest = new Map<number, number>();
  for (const word of byWeight) {
    const colour = channels(word);
    let best = 0;
    palette.forEach((other, index) => {
      if (distance(colour, other) < distance(colour, palette[best]!)) best = index;
    });
    nearest.set(word, best);
  }
  return { palette, indexes: Uint8Array.from(words, (word) => nearest.get(word)!) };
}

const channels = (word: number) => [word & 255, (word >> 8) & 255, (word >> 16) & 255, word >>> 24];

/** Colours are compared as they look: the less opaque, the less their hue counts. */
function distance(a: number[], b: number[]): number {
  let sum = 2 * (a[3]! - b[3]!) ** 2;
  for (let i = 0; i < 3; i++) sum += ((a[i]! * a[3]! - b[i]! * b[3]!) / 255) ** 2;
  return sum;
}

export function encodePng(pixels: Uint8Array, width: number, height: number): Buffer {
  const { palette, indexes } = makePalette(pixels);
  const rows = Buffer.alloc((width + 1) * height);
  for (let y = 0; y < height; y++) rows.set(indexes.subarray(y * width, (y + 1) * width), y * (width + 1) + 1);
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  header.set([8, 3, 0, 0, 0], 8);
  return Buffer.concat([
    Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]),
    chunk('IHDR', header),
    chunk('PLTE', Buffer.from(palette.flatMap((colour) => colour.slice(0, 3)))),
    chunk('tRNS', Buffer.from(palette.map((colour) => colour[3]!))),
    chunk('IDAT', deflateSync(rows, { level: 9 })),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}

function chunk(name: string, data: Buffer): Buffer {
  const body = Buffer.concat([Buffer.from(name, 'latin1'), data]);
  const frame = Buffer.alloc(body.length + 8);
  frame.writeUInt32BE(data.length, 0);
  frame.set(body, 4);
  frame.writeUInt32BE(crc32(body), body.length + 4);
  return frame;
}
