import { getRatingNumber, processWeightNumber } from './amounts';

test.each([
  [2, '2'],
  [0, '0'],
  [0.5, '0 1/2'],
  [1.25, '1 1/4'],
  [0.125, '0 1/8'],
  [2.3, '2 3/10'],
  [0.33, '0 1/3'],
  [0.66, '0 2/3'],
  [1.67, '1 2/3'],
  [2 / 3, '0 2/3'],
  [3 / 7, '0 3/7'],
  [0.05, '0 1/20'],
  [0.15, '0 3/20'],
  [0.001, '0 1/1000'],
  [100.99, '100 99/100'],
])('the amount %d reads %s', (amount, text) => {
  const [whole, part] = processWeightNumber(amount);
  expect(part ? `${whole} ${part.numerator}/${part.denominator}` : `${whole}`).toBe(text);
});

test.each([
  [4.666, 4.67],
  ['4.5', 4.5],
  [5, 5],
  [5.1, 0],
  [undefined, 0],
  ['none', 0],
])('the rating %p counts as %d', (rating, stars) => {
  expect(getRatingNumber(rating)).toBe(stars);
});
