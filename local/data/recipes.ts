import { daysAgo } from '../dates';
import { TAV } from './people';
import { productNamed } from './products';
import { chefs } from './recipes/chefs';
import { community } from './recipes/community';
import { tavKitchen } from './recipes/tavKitchen';
import { termIds } from './terms';

/** A sample recipe as it is written down. */
export interface RecipeRow {
  title: string;
  /** The house itself when there is none. */
  author?: number;
  picture: string;
  /** Names of terms; the first ones are its categories. */
  terms: string;
  /** Minutes to prepare and to cook. */
  time: [number, number];
  serves: number;
  /** Average stars and how many people gave them. */
  rated: [number, number];
  /** "0.5 cup Soy sauce @soy-sauce; ...": amount, unit, name and the product that the shop has for it. */
  needs: string;
  /** "First do this. | Then that." */
  steps: string;
  /** Drafts wait for the house's review; archived ones did not pass it. */
  state?: Recipe['state'];
}

export type Need = { weight: string; unit: string; name: string; product?: number };

/** A recipe as the server remembers it. */
export interface Recipe {
  id: number;
  title: string;
  author: number;
  picture: string;
  created: string;
  terms: number[];
  body: string;
  prep: number;
  cook: number;
  serves: number;
  stars: number;
  votes: number;
  needs: Need[];
  steps: { text: string; media: string[] }[];
  /** The address of a video. */
  video?: string;
  state: 'published' | 'draft' | 'archived';
}

const readNeed = (text: string): Need => {
  const [, weight = '', unit = '', name = text, key] = /^([\d.]+) (\w+) (.+?)(?: @([\w-]+))?$/.exec(text.trim()) ?? [];
  return { weight, unit, name, product: key ? productNamed(key).id : undefined };
};

const oneLine = (text: string) => text.replace(/\s+/g, ' ').trim();

/** In this order they got their ids: new ones go to the end. */
const rows = [...tavKitchen, ...chefs, ...community];

/** The three kinds take turns, so that the newest recipes are a mix. */
const turn = (row: RecipeRow) => {
  const kind = [tavKitchen, chefs, community].find((list) => list.includes(row))!;
  return kind.indexOf(row) / kind.length;
};

export const recipes = (): Recipe[] =>
  [...rows]
    .sort((one, other) => turn(one) - turn(other))
    .map((row, index) => ({
      id: 2001 + rows.indexOf(row),
      title: row.title,
      author: row.author ?? TAV,
      picture: row.picture,
      created: daysAgo(1.3 * index + 0.4),
      terms: termIds(row.terms),
      body: `<p>${row.title} for ${row.serves}, ready in ${row.time[0] + row.time[1]} minutes.</p>`,
      prep: row.time[0],
      cook: row.time[1],
      serves: row.serves,
      stars: row.rated[0],
      votes: row.rated[1],
      needs: oneLine(row.needs).split('; ').map(readNeed),
      steps: oneLine(row.steps)
        .split(' | ')
        .map((text) => ({ text, media: [] })),
      // Every fifth one can be watched.
      video: index % 5 === 0 ? '/site/videos/pancake.webm' : undefined,
      state: row.state ?? 'published',
    }));
