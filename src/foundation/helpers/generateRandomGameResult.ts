import { getRandomNumber } from './random';

/** The wheel of prizes: the label of each slot. */
const LABELS = [
  '9 points',
  'ZERO',
  '6 points',
  '2 points',
  '8 points',
  '3 points',
  '4 points',
  'FREE SPIN',
  '7 points',
  'ZERO',
  '5 points',
  '1 point',
] as const;

export type GameResult = (typeof LABELS)[number];

/** Slots of the wheel. The earlier its row, the likelier a prize. */
const ROWS = [
  [7, 7],
  [11, 11, 1, 9],
  [3, 3],
  [5, 5],
  [6, 6],
  [10, 10],
  [2, 2],
  [8, 8],
  [4, 4],
  [0, 0],
];

/** A higher tier also plays for the bigger prizes. */
const ROWS_OF_TIER: Record<string, number | undefined> = { Silver: 7, Gold: 10 };
const ROWS_OF_OTHERS = 4;

const poolFor = (tier?: string) => {
  const rows = ROWS.slice(0, ROWS_OF_TIER[tier ?? ''] ?? ROWS_OF_OTHERS);
  return rows.flatMap((slots, row) => slots.flatMap((slot) => Array<number>(rows.length - row).fill(slot)));
};

/** Draws what a mini game gives to a member of this loyalty tier. */
export const generateRandomGameResult = (tier?: string): GameResult => {
  const pool = poolFor(tier);
  return LABELS[pool[Math.floor(getRandomNumber() * pool.length)]!]!;
};
