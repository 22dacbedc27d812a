/** Always reduced. */
export interface Fractions {
  numerator: number;
  denominator: number;
}

/** Stars with two decimals; what is above 5 is no rating. */
export const getRatingNumber = (rating: number | string | null | undefined) => {
  const value = Number(rating) || 0;
  return value > 5 ? 0 : Math.round(value * 100) / 100;
};

/** The measures of a kitchen. */
const KITCHEN_DENOMINATORS = [2, 3, 4, 5, 6, 8];
/** People write a third as 0.33, and two of them as 0.66. */
const WRITTEN_WITH = 0.0067;
/** What calculating with decimals adds or loses. */
const CALCULATED_WITH = 1e-6;

export const convertNumberToFractions = (value: number): Fractions => {
  for (const denominator of KITCHEN_DENOMINATORS) {
    const numerator = Math.round(value * denominator);
    const isPart = numerator % denominator !== 0;
    if (isPart && Math.abs(value - numerator / denominator) < WRITTEN_WITH) return { numerator, denominator };
  }
  // Each step of the continued fraction comes closer, always with the smallest numbers for it.
  let [before, current] = [
    { numerator: 0, denominator: 1 },
    { numerator: 1, denominator: 0 },
  ];
  let rest = value;
  do {
    const whole = Math.floor(rest);
    [before, current] = [
      current,
      {
        numerator: whole * current.numerator + before.numerator,
        denominator: whole * current.denominator + before.denominator,
      },
    ];
    rest = 1 / (rest - whole);
  } while (Math.abs(value - current.numerator / current.denominator) > CALCULATED_WITH);
  return current;
};

/** Takes an amount apart: [2] for 2, [2, 1/2] for 2.5, [0, 1/2] for 0.5. */
export const processWeightNumber = (amount: number): [number] | [number, Fractions] => {
  const whole = Math.floor(amount);
  return whole === amount ? [amount] : [whole, convertNumberToFractions(amount - whole)];
};
