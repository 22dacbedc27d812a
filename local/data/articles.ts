import { daysAgo } from '../dates';
import { picture } from '../records/picture';
import { foodCulture } from './articles/foodCulture';
import { kitchen } from './articles/kitchen';
import { marketMorning } from './articles/marketMorning';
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
  /** Paragraphs; a line that begins with "#" is a heading, one with "!" a picture, one with ">" a video. */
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

/** A medium in the form in which the app's editor writes it. */
const medium = (type: string, address: string, name: string, id = '') =>
  `<p><a href="${address}" data-link="${address}" data-name="${name}" data-id="${id}" data-type="${type}" class="content-article">${name}</a></p>`;

const bodyPicture = (icons: string) => medium('image', picture(icons, '?w=800&h=500').absolute_url, `${icons}.png`);

const bodyVideo = (name: string) => {
  const [, id] = /^https:.*[/=](.+)$/.exec(name) ?? [];
  return id
    ? medium('youtube-link', `https://www.youtube.com/embed/${id}`, name, id)
    : medium('video', `/site/videos/${name}`, name);
};

const markup = (text: string) =>
  text
    .split('\n')
    .map((line) => line.trim())
    .filter(Boolean)
    .map((line) => {
      const rest = line.slice(1).trim();
      if (line.startsWith('#')) return `<h3>${rest}</h3>`;
      if (line.startsWith('!')) return bodyPicture(rest);
      return line.startsWith('>') ? bodyVideo(rest) : `<p>${line}</p>`;
    })
    .join('');

export const articles = (): Article[] =>
  [...kitchen, ...foodCulture, marketMorning]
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
