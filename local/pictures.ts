import { refuse } from './answers';

interface Icons {
  icons: Record<string, { body: string }>;
}

const GROUNDS = ['#FFE3B3', '#FFD1C4', '#D5EDC8', '#CFE6FA', '#F7D9EC', '#FFF0A8', '#D9F0EC', '#E6DDF8'];

const drawn = new Map<string, Buffer>();
let icons: Icons['icons'] | undefined;

const side = (query: URLSearchParams, name: string, otherwise: number) =>
  Math.min(1600, Math.max(16, Number(query.get(name)) || otherwise));

const icon = (name: string, centreX: number, centreY: number, size: number) =>
  `<svg x="${centreX - size / 2}" y="${centreY - size / 2}" width="${size}" height="${size}" viewBox="0 0 32 32">${icons![name]!.body}</svg>`;

/**
 * Draws `pot-of-food.png`, or a plate with things beside it: `curry-rice+lemon+hot-pepper.png`. The names are those of the
 * icon set `@iconify-json/fluent-emoji-flat`. `?w=` and `?h=` give the size (600 x 450), `?plain` leaves the plate out.
 */
export const drawPicture = (file: string, query: URLSearchParams): Buffer => {
  const key = `${file}?${query}`;
  const ready = drawn.get(key);
  if (ready) return ready;

  // Both are heavy, and a start of the server needs neither.
  icons ??= (require('@iconify-json/fluent-emoji-flat/icons.json') as Icons).icons;
  const { Resvg } = require('@resvg/resvg-js') as typeof import('@resvg/resvg-js');

  const [main = '', ...others] = file.replace(/\.png$/, '').split('+');
  const unknown = [main, ...others].find((name) => !Object.hasOwn(icons!, name));
  if (unknown !== undefined) throw refuse(404, `No picture is named ${unknown}.`);

  const width = side(query, 'w', 600);
  const height = side(query, 'h', 450);
  const size = Math.min(width, height);
  const [x, y] = [width / 2, height / 2];
  const ground = GROUNDS[[...file].reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % GROUNDS.length]!;
  const plate = `<circle cx="${x}" cy="${y + size * 0.02}" r="${size * 0.42}" fill="#00000018"/><circle cx="${x}" cy="${y}" r="${size * 0.41}" fill="#fff"/><circle cx="${x}" cy="${y}" r="${size * 0.33}" fill="#f4f1ec"/>`;
  const places = [
    [0.12, 0.78],
    [0.88, 0.24],
    [0.88, 0.8],
    [0.12, 0.2],
  ] as const;
  const beside = others
    .slice(0, places.length)
    .map((name, index) => icon(name, width * places[index]![0], height * places[index]![1], size * 0.22));
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><rect width="100%" height="100%" fill="${ground}"/>${beside.join('')}${query.has('plain') ? '' : plate}${icon(main, x, y, size * (query.has('plain') ? 0.7 : 0.52))}</svg>`;
  const picture = new Resvg(svg).render().asPng();
  drawn.set(key, picture);
  return picture;
};
