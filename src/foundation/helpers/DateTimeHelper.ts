import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';

dayjs.extend(customParseFormat);

/** Dates in the time zone of the device. The format tokens are DD, MM, YYYY, HH, mm and ss. */
export const DateTimeHelper = {
  fromTimestamp: (milliseconds: number) => new Date(milliseconds),
  toTimestamp: (date: Date) => date.getTime(),

  /** An invalid date when the text names no day of the calendar in this format. */
  parseString: (text: string, format: string) => dayjs(text, format, true).toDate(),

  isValidDate: (value: unknown): value is Date => value instanceof Date && !Number.isNaN(value.getTime()),

  /** Empty for an invalid date. */
  toString: (date: Date, format: string) => (DateTimeHelper.isValidDate(date) ? dayjs(date).format(format) : ''),

  startDayOf: (date: Date) => dayjs(date).startOf('day').toDate(),
  endDayOf: (date: Date) => dayjs(date).endOf('day').toDate(),

  /** Whole years up to today. */
  yearsSince: (date: Date) => dayjs().diff(date, 'year'),
};

/** The date of a recipe, an article or a comment, as 05/03/2024 - 14:07. */
export const formatDateRecipe = (date: Date | string | number | null | undefined, separator = '/') =>
  date ? DateTimeHelper.toString(dayjs(date).toDate(), ['DD', 'MM', 'YYYY - HH:mm'].join(separator)) : '';
