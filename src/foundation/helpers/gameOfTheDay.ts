import dayjs from 'dayjs';

import { ROUTE_NAMES } from '@/navigation/routeNames';

const FIRST_DAY = '2023-06-06';
const ROTATION = [
  ROUTE_NAMES.TREASURE_GAME,
  ROUTE_NAMES.JACKPOT_GAME,
  ROUTE_NAMES.SLICE_IT_GAME,
  ROUTE_NAMES.GAME,
] as const;

/** The mini game that can be played on a day; it changes at midnight of the device's time zone. */
export const gameOfTheDay = (date = new Date()) => {
  const days = dayjs(date).startOf('day').diff(FIRST_DAY, 'day');
  // The remainder of a negative number is negative: a phone's clock may be far behind.
  return ROTATION.at(days % ROTATION.length)!;
};
