export interface Poll {
  id: number;
  question: string;
  color: string;
  choices: { name: string; votes: number }[];
  /** Member id to the place of the choice. */
  votes: Map<number, number>;
  /** Open polls are shown on the articles tab; the others belong to a discussion or an event. */
  isOpen: boolean;
}

const ROWS: [question: string, color: string, choices: string, isOpen: boolean][] = [
  [
    'How do you like your adobo?',
    '#002fa7',
    'With soy sauce 214|White, only vinegar 96|With coconut milk 121|Extra toasted 165',
    true,
  ],
  ['What do you cook when it rains?', '#1d7a5f', 'Sopas 188|Arroz caldo 240|Champorado 203|Instant noodles 91', true],
  ['Who cooks at your place?', '#a33b6b', 'I do 302|My mother 121|We take turns 155|The canteen 44', true],
  ['Pineapple in your humba?', '#002fa7', 'Always 61|Never 48|Only for guests 17', false],
  ['Which dish should win tonight?', '#a33b6b', 'Crab omelette 33|Smoked tinapa pasta 52|Ube turon 47', false],
];

export const polls = (): Poll[] =>
  ROWS.map(([question, color, choices, isOpen], index) => ({
    id: 701 + index,
    question,
    color,
    choices: choices.split('|').map((text) => {
      const [, name = text, votes] = /^(.*) (\d+)$/.exec(text) ?? [];
      return { name, votes: Number(votes) };
    }),
    votes: new Map(),
    isOpen,
  }));
