/** Whether two values have the same JSON text; the order of the fields counts. */
export const isEqual = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/** True for whatever holds nothing: missing and false values, numbers, and texts, lists and records without content. */
export const isEmpty = (value: unknown) => !value || Object.keys(value).length === 0;

export const isNullOrUndefined = (value: unknown): value is null | undefined => value === null || value === undefined;

/** The record when it holds this key, else nothing. */
export const checkKeyInObject = <Value extends object>(value: Value | null | undefined, key: PropertyKey) =>
  value && Object.hasOwn(value, key) ? value : undefined;

export const toConditional = (value: unknown) => Boolean(value);

/** Null when the text is not JSON. */
export const parseJSON = <Value = unknown>(text: string | null | undefined): Value | null => {
  try {
    return JSON.parse(text ?? '');
  } catch {
    return null;
  }
};
