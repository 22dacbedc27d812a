// The services send yes and no as texts or numbers, each field in its own way.

export const getBoolValue = (text: string | null | undefined) => text?.toUpperCase() === 'TRUE';

const BOOLEANS: Record<string, boolean | undefined> = {
  True: true,
  true: true,
  '1': true,
  False: false,
  false: false,
  '0': false,
};

/** Any other text gives nothing; what is no text comes back as it is. */
export const convertStringToBoolean = <Value>(value: Value | string): Value | boolean | undefined =>
  typeof value === 'string' ? BOOLEANS[value] : value;

/** Only "True" counts. */
export const isBookmarked = (item: { is_saved?: unknown } | null | undefined) => item?.is_saved === 'True';

const isOne = (value: unknown) => value === 1 || value === '1';

export const isLiked = (item: { is_liked?: unknown } | null | undefined) => isOne(item?.is_liked);

export const isFlagged = (item: { flagged?: unknown } | null | undefined) => isOne(item?.flagged);
