import { DateTimeHelper, formatDateRecipe } from './DateTimeHelper';
import { gameOfTheDay } from './gameOfTheDay';
import { generateFileName } from './media';
import { calculateAgeRange } from './people';

const { parseString, isValidDate, toString } = DateTimeHelper;

afterEach(() => jest.useRealTimers());

test.each([
  ['05/03/2024', 'DD/MM/YYYY', '2024-03-05'],
  ['29/02/2024', 'DD/MM/YYYY', '2024-02-29'],
  ['01/01/1900', 'DD/MM/YYYY', '1900-01-01'],
  ['31/02/2000', 'DD/MM/YYYY', ''],
  ['29/02/2023', 'DD/MM/YYYY', ''],
  ['5/3/2024', 'DD/MM/YYYY', ''],
  ['', 'DD/MM/YYYY', ''],
  ['2024-03-05', 'YYYY-MM-DD', '2024-03-05'],
])('%s under %s is the day "%s"', (text, format, day) => {
  const date = parseString(text, format);
  expect(isValidDate(date)).toBe(day !== '');
  expect(toString(date, 'YYYY-MM-DD')).toBe(day);
});

test('a day ends one millisecond before the next', () => {
  const noon = new Date(2024, 2, 5, 12);
  expect(DateTimeHelper.startDayOf(noon)).toEqual(new Date(2024, 2, 5));
  expect(DateTimeHelper.endDayOf(noon)).toEqual(new Date(new Date(2024, 2, 6).getTime() - 1));
});

test('dates of content show in local time, unreadable ones not at all', () => {
  const date = new Date(2024, 2, 5, 14, 7);
  expect(formatDateRecipe(date)).toBe('05/03/2024 - 14:07');
  expect(formatDateRecipe(date.toISOString(), '.')).toBe('05.03.2024 - 14:07');
  expect(formatDateRecipe(date.getTime())).toBe('05/03/2024 - 14:07');
  expect(formatDateRecipe('soon')).toBe('');
  expect(formatDateRecipe(undefined)).toBe('');
});

test.each([
  ['2006-03-06', 'unknown'],
  ['2006-03-05', '18-24'],
  ['1999-03-06', '18-24'],
  ['1999-03-05', '25-34'],
  ['1959-03-06', '55-64'],
  ['1959-03-05', '65+'],
  ['2030-01-01', 'unknown'],
  ['05/03/1990', 'unknown'],
])('who was born on %s is %s', (birthday, range) => {
  jest.useFakeTimers({ now: new Date(2024, 2, 5, 14, 7, 9) });
  expect(calculateAgeRange(birthday)).toBe(range);
});

test('a file to upload is named after its kind and the time', () => {
  jest.useFakeTimers({ now: new Date(2024, 2, 5, 14, 7, 9) });
  expect(generateFileName('image/jpeg')).toBe('image_20240305140709.jpg');
  expect(generateFileName('video/MP4')).toBe('video_20240305140709.mp4');
});

test.each([
  [new Date(2023, 5, 6), 'TREASURE_GAME'],
  [new Date(2023, 5, 7, 23, 59), 'JACKPOT_GAME'],
  [new Date(2023, 5, 8), 'SLICE_IT_GAME'],
  [new Date(2023, 5, 9), 'GAME'],
  [new Date(2023, 5, 10), 'TREASURE_GAME'],
  [new Date(2023, 5, 5, 23, 59), 'GAME'],
  [new Date(2023, 5, 4), 'SLICE_IT_GAME'],
  [new Date(NaN), 'TREASURE_GAME'],
])('the game of %p is %s', (date, game) => {
  expect(gameOfTheDay(date)).toBe(game);
});
