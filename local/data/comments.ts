import { daysAgo } from '../dates';

/** A review of a recipe or product, a tip for a recipe, or a comment on an article or a discussion. */
export interface Comment {
  id: number;
  kind: 'recipe' | 'product' | 'tip' | 'article' | 'topic';
  /** The id of what it is about. */
  subject: number;
  author: number;
  body: string;
  /** The comment it answers, or 0. */
  parent: number;
  /** Reviews only. */
  stars: number;
  files: string[];
  likes: number;
  created: string;
  isSample?: true;
}

const TEXTS: Record<Comment['kind'], string[]> = {
  recipe: [
    'Cooked it for Sunday lunch and nothing was left. Salamat!',
    'My kids asked for seconds. I halved the salt and it was perfect.',
    'The timing is spot on. Next time I will double the sauce.',
    'Tastes just like how my lola made it.',
    'Good, but it took me ten minutes longer than written.',
    'Easy to follow even for a beginner like me.',
  ],
  product: [
    'This is the one my mother always bought.',
    'Arrived well packed, and the price is better than at the sari-sari store.',
    'Just the right saltiness. Will buy again.',
    'The big bottle lasts us a month.',
  ],
  tip: [
    'Use the water from washing rice for the broth. It makes the soup rounder.',
    'Rest the meat overnight if you can.',
    'No charcoal? A very hot cast-iron pan does it too.',
    'I keep the leftovers for fried rice the next morning.',
  ],
  article: [
    'I did not know this. Thank you for writing it down!',
    'We do it the same way in Iloilo.',
    'More of these, please.',
    'Saved it for the next market day.',
  ],
  topic: [
    'Try it with a splash of vinegar at the very end.',
    'Same here! I thought I was the only one.',
    'My neighbour sells these at the wet market every Saturday.',
    'Following, I would like to know as well.',
    'It works, tested this weekend.',
  ],
};

/** How many ids of each kind have comments, and where the ids begin. */
const SUBJECTS: [kind: Comment['kind'], first: number, count: number][] = [
  ['recipe', 2001, 34],
  ['product', 1001, 34],
  ['tip', 2001, 24],
  ['article', 3001, 18],
  ['topic', 4001, 20],
];

const PEOPLE = [6, 9, 3, 11, 7, 14, 8, 12, 13, 10];

/** Everybody says something somewhere; the first ones of each kind have the most to say. */
export const comments = (): Comment[] => {
  const all: Comment[] = [];
  for (const [kind, first, count] of SUBJECTS) {
    for (let subject = 0; subject < count; subject += 1) {
      const texts = TEXTS[kind];
      for (let turn = 0; turn < Math.max(1, texts.length - (subject % texts.length)); turn += 1) {
        const seed = subject * 3 + turn;
        all.push({
          id: 5001 + all.length,
          kind,
          subject: first + subject,
          author: PEOPLE[seed % PEOPLE.length]!,
          body: texts[seed % texts.length]!,
          parent: 0,
          stars: kind === 'recipe' || kind === 'product' ? 5 - (seed % 5 === 4 ? 1 : 0) : 0,
          files: [],
          likes: (seed * 7) % 23,
          created: daysAgo(turn * 2.1 + (subject % 5) * 0.7 + 0.2),
          isSample: true,
        });
      }
    }
  }
  return all;
};
