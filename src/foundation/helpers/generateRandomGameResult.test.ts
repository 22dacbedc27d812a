import { random } from '@/platform/random';

import { generateRandomGameResult } from './generateRandomGameResult';

/** Draws once from every place of the pool, and counts the prizes. */
const countPrizes = (tier: string | undefined, poolSize: number) => {
  const draw = jest.spyOn(random, 'bytes');
  const counts: Record<string, number> = {};
  for (let place = 0; place < poolSize; place++) {
    const fraction = Math.round(((place + 0.5) / poolSize) * 2 ** 32);
    draw.mockReturnValueOnce(new Uint8Array([24, 16, 8, 0].map((shift) => (fraction >>> shift) & 255)));
    const prize = generateRandomGameResult(tier);
    counts[prize] = (counts[prize] ?? 0) + 1;
  }
  return counts;
};

const ofOthers = { 'FREE SPIN': 8, '1 point': 6, ZERO: 6, '2 points': 4, '3 points': 2 };

test.each([
  [undefined, 26, ofOthers],
  ['silver', 26, ofOthers],
  [
    'Silver',
    68,
    {
      'FREE SPIN': 14,
      '1 point': 12,
      ZERO: 12,
      '2 points': 10,
      '3 points': 8,
      '4 points': 6,
      '5 points': 4,
      '6 points': 2,
    },
  ],
  [
    'Gold',
    128,
    {
      'FREE SPIN': 20,
      '1 point': 18,
      ZERO: 18,
      '2 points': 16,
      '3 points': 14,
      '4 points': 12,
      '5 points': 10,
      '6 points': 8,
      '7 points': 6,
      '8 points': 4,
      '9 points': 2,
    },
  ],
])('the prizes of the tier %s have their odds', (tier, poolSize, prizes) => {
  expect(countPrizes(tier, poolSize)).toEqual(prizes);
});
