import { refuse } from './answers';

interface Icons {
  icons: Record<string, { body: string }>;
}

interface Sheet {
  width: number;
  height: number;
  /** The shorter side. */
  size: number;
  names: string[];
}

const GROUNDS = ['#FFE3B3', '#FFD1C4', '#D5EDC8', '#CFE6FA', '#F7D9EC', '#FFF0A8', '#D9F0EC', '#E6DDF8'];

const drawn = new Map<string, Buffer>();
let icons: Icons['icons'] | undefined;

const side = (query: URLSearchParams, name: string, otherwise: number) =>
  Math.min(1600, Math.max(16, Number(query.get(name)) || otherwise));

const icon = (name: string, x: number, y: number, size: number, turned = 0) =>
  `<g transform="translate(${x} ${y}) rotate(${turned}) scale(${size / 32}) translate(-16 -16)">${icons![name]!.body}</g>`;

const circle = (x: number, y: number, r: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}"/>`;

/** The dish on a plate, its ingredients around it on the table. */
const plate = ({ width, height, size, names: [dish = '', ...needs] }: Sheet) => {
  const [x, y] = [width / 2, height / 2];
  const corners = [
    [0.1, 0.82, -18, 0.34],
    [0.9, 0.2, 14, 0.34],
    [0.93, 0.84, 24, 0.26],
    [0.08, 0.18, -30, 0.26],
  ] as const;
  const around = needs.length
    ? corners.map(([left, top, turned, scale], index) =>
        icon(needs[index % needs.length]!, width * left, height * top, size * scale, turned),
      )
    : [];
  return [
    ...around,
    circle(x, y + size * 0.025, size * 0.42, '#00000022'),
    circle(x, y, size * 0.41, '#fff'),
    circle(x, y, size * 0.33, '#f4f1ec'),
    icon(dish, x, y, size * 0.5),
  ].join('');
};

/** A packet or jar with what is in it on its label. */
const pack = ({ width, height, size, names: [thing = '', content] }: Sheet) => {
  const [x, y] = [width / 2, height / 2];
  const label = content
    ? circle(x, y + size * 0.09, size * 0.19, '#fff') + icon(content, x, y + size * 0.09, size * 0.25)
    : '';
  return `<ellipse cx="${x}" cy="${height * 0.87}" rx="${size * 0.32}" ry="${size * 0.045}" fill="#00000018"/>${icon(thing, x, y, size * 0.8)}${label}`;
};

/** Side by side: one alone for faces and signs, several for banners. */
const row = ({ width, height, size, names }: Sheet) => {
  const step = Math.min(size, width / names.length);
  const left = (width - step * (names.length - 1)) / 2;
  return names.map((name, index) => icon(name, left + index * step, height / 2, step * 0.72)).join('');
};

/** The icons scattered over the whole sheet, calm enough for a text above them. */
const pattern = ({ width, height, size, names }: Sheet) => {
  const step = size / 3;
  const [columns, rows] = [Math.ceil(width / step) + 1, Math.ceil(height / step) + 1];
  const places = Array.from({ length: columns * rows }, (_, index) => {
    const line = Math.floor(index / columns);
    const x = ((index % columns) + ((line + 1) % 2) / 2) * step;
    return icon(names[index % names.length]!, x, line * step, step * 0.52, (index % 5) * 18 - 36);
  });
  return `<g opacity="0.45">${places.join('')}</g>`;
};

const LAYOUTS = { plain: row, pack, pattern };

/**
 * Draws `curry-rice+lemon+hot-pepper.png`: a dish and what goes with it. The names are those of the icon set
 * `@iconify-json/fluent-emoji-flat`. `?w=` and `?h=` give the size (720 x 640); `?pack` draws a product, `?pattern` a
 * ground for texts, `?plain` only the icons, `&bare` without a ground.
 */
export const drawPicture = (file: string, query: URLSearchParams): Buffer => {
  const key = `${file}?${query}`;
  const ready = drawn.get(key);
  if (ready) return ready;

  // Both are heavy, and a start of the server needs neither.
  icons ??= (require('@iconify-json/fluent-emoji-flat/icons.json') as Icons).icons;
  const { Resvg } = require('@resvg/resvg-js') as typeof import('@resvg/resvg-js');

  const names = file.replace(/\.png$/, '').split('+');
  const unknown = names.find((name) => !Object.hasOwn(icons!, name));
  if (unknown !== undefined) throw refuse(404, `No picture is named ${unknown}.`);

  const width = side(query, 'w', 720);
  const height = side(query, 'h', 640);
  const [, layout = plate] = Object.entries(LAYOUTS).find(([name]) => query.has(name)) ?? [];
  const ground = GROUNDS[[...file].reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % GROUNDS.length]!;
  const content = layout({ width, height, size: Math.min(width, height), names });
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${query.has('bare') ? '' : `<rect width="100%" height="100%" fill="${ground}"/>`}${content}</svg>`;
  const picture = new Resvg(svg).render().asPng();
  drawn.set(key, picture);
  return picture;
};
