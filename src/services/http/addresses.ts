import type { EntityId } from '@/foundation/records/paging';

type Place<Path extends string> = Path extends `${string}{${infer Name}}${infer Rest}`
  ? Exclude<Name, 'lang'> | Place<Rest>
  : never;

type Value = EntityId | boolean | null | undefined;

/** A list goes as one pair for each of its values. */
export type Query = Record<string, Value | readonly Value[]>;

/** `pathOf('api/recipe/tip/{id}', { id: 7 })`. Values are encoded. */
export const pathOf = <Path extends string>(path: Path, places: Record<Place<Path>, EntityId>): string =>
  path.replace(/{(\w+)}/g, (place, name: Place<Path>) => (name in places ? encodeURIComponent(places[name]) : place));

/** Absent values are left out. */
export const queryText = (query: Query): string =>
  Object.entries(query)
    .flatMap(([name, value]) => [value].flat().map((single) => [name, single] as const))
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(value!)}`)
    .join('&');

/** Names each value by its place: `field_tags[0]`, `field_tags[1]`. */
export const indexed = (name: string, values: readonly EntityId[] = []): Query =>
  Object.fromEntries(values.map((value, index) => [`${name}[${index}]`, value]));

export const withQuery = (address: string, query: Query = {}): string => {
  const text = queryText(query);
  return text ? `${address}${address.includes('?') ? '&' : '?'}${text}` : address;
};

/** The shop and the forum name a language first, and English not at all. */
const inLanguage = (path: string, language: string) =>
  path.replace(/^{lang}\//, language === 'en' ? '' : `${language}/`).replace('{lang}', language);

export const addressOf = (base: string, path: string, language = 'en', query?: Query) =>
  `${base.replace(/\/$/, '')}/${withQuery(inLanguage(path.replace(/^\//, ''), language), query)}`;
