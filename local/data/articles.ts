import { daysAgo } from '../dates';
import { picture } from '../records/picture';
import { foodCulture } from './articles/foodCulture';
import { kitchen } from './articles/kitchen';
import { TAV } from './people';
import { termIds } from './terms';

/** A sample article as it is written down. */
export interface ArticleRow {
  title: string;
  author?: number;
  picture: string;
  /** Its category first, then its tags. */
  terms: string;
  about: string;
  /** Paragraphs; a line that begins with "#" is a heading, one with "!" a picture. */
  text: string;
  views: number;
}

/** An article as the server remembers it. */
export interface Article {
  id: number;
  title: string;
  author: number;
  /** Icons, or the address of an uploaded picture. */
  picture: string;
  created: string;
  terms: number[];
  about: string;
  body: string;
  views: number;
  state: 'published' | 'draft' | 'archived';
}

/** A picture in the form in which the app's editor writes it. */
const bodyPicture = (icons: string) => {
  const address = picture(icons, '?w=800&h=500').absolute_url;
  const name = `${icons}.png`;
  return `<p><a href="${address}" data-link="${address}" data-name="${name}" data-id="" data-type="image" class="content-article">${name}</a></p>`;
};

const markup = (text: string) =>
  text
    .split('\n')
    .map((line) => line.trim())
    .filter(Boolean)
    .map((line) => {
      if (line.startsWith('#')) return `<h3>${line.slice(1).trim()}</h3>`;
      return line.startsWith('!') ? bodyPicture(line.slice(1).trim()) : `<p>${line}</p>`;
    })
    .join('');

export const articles = (): Article[] =>
  [...kitchen, ...foodCulture]
    .sort((one, other) => one.views - other.views)
    .map((row, index) => ({
      id: 3001 + index,
      title: row.title,
      author: row.author ?? TAV,
      picture: row.picture,
      created: daysAgo(2.2 * index + 0.7),
      terms: termIds(row.terms),
      about: row.about,
      body: markup(row.text),
      views: row.views,
      state: 'published',
    }));
