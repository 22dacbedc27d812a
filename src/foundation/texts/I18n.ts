import type { en } from './en';

type English = typeof en;
type Group = { [Key in keyof English]: English[Key] extends string ? never : Key }[keyof English];

/** A key of the table; a member of a group is named with a full stop between them. */
export type TextKey =
  Exclude<keyof English, Group> | { [Key in Group]: `${Key}.${Extract<keyof English[Key], string>}` }[Group];

type Texts = Record<string, string | Record<string, string>>;
export type Translations = Record<string, Texts>;

interface Source {
  translations(): Translations;
  locale(): string;
}

let source: Source = { translations: () => ({}), locale: () => '' };

const lookUp = (texts: Texts | undefined, key: string) => {
  const text = texts?.[key];
  if (typeof text === 'string') return text;
  const [group = '', member = ''] = key.split('.');
  const members = texts?.[group];
  return typeof members === 'object' ? members[member] : undefined;
};

export const I18n = {
  /** The store says where the texts and the locale are read from. */
  bind(from: Source) {
    source = from;
  },

  locale: () => source.locale() || 'en',

  /** A key that the table lacks shows itself. Texts with placeholders come back as they stand: `fill` completes them. */
  t(key: TextKey | (string & {})): string {
    return lookUp(source.translations()[source.locale()], key) ?? key.replaceAll('_', ' ');
  },

  /** Puts each value in the place of its placeholder, once and as it stands. */
  fill(text: string, values: Record<string, string | number>): string {
    const places = Object.keys(values)
      .map((placeholder) => ({ placeholder, at: text.indexOf(placeholder) }))
      .filter(({ at }) => at >= 0)
      .sort((one, other) => one.at - other.at);
    let filled = '';
    let from = 0;
    for (const { placeholder, at } of places) {
      if (at < from) continue;
      filled += text.slice(from, at) + values[placeholder];
      from = at + placeholder.length;
    }
    return filled + text.slice(from);
  },
};
