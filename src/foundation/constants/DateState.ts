/** A day of the calendar seen from today. */
export const DateState = {
  TODAY: 'TODAY',
  DAY_IN_FUTURE: 'DAY_IN_FUTURE',
  PAST_DAY: 'PAST_DAY',
} as const;
export type DateState = (typeof DateState)[keyof typeof DateState];
